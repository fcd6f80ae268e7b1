/*
 * Lists the seeded videos as plain data, in the same shape as other seeded content plus a title, a
 * file and a text. Times are ages, so they move along with the clock, and reactions are either
 * written here or left for seedReactions to make up.
 */
import type { SeededContent } from './records';

/** The clip and its still both go by the file's name. */
export interface SeededVideo extends SeededContent {
  title: string;
  /**
   * A bare name, with neither folder nor extension. It need not be unique: snowfall, country-road
   * and last-song each serve two videos, so a file's name cannot tell one entry from another,
   * while the titles differ.
   */
  file: string;
  text: string;
}

/**
 * Roughly newest first, but not strictly: a video of 25 days stands before one of 20, so the order
 * here is no substitute for sorting by age. For the first entry, a remark and its reply are four
 * strings, so seedReactions divides five hours by five and places them one and two hours after the
 * video.
 */
export const VIDEOS: SeededVideo[] = [
  {
    by: 'junobrask',
    age: '5h',
    title: 'Sinus & Sauna, live from the pier',
    file: 'pier-session',
    isExclusive: true,
    text: 'One take, one camera, one very cold cable. Only for you who pay for the towels.',
    talk: [['brandon', 'The steam in the second half!', ['junobrask', 'That was the mixer.']]],
  },
  {
    by: 'stormelg',
    age: '6h',
    title: 'Takkernes tid',
    file: 'takkernes-tid',
    text: 'The official video. No elk was harmed, one drummer was.',
    talk: [
      ['mikkel.holm', 'DEN TROMME TIL SIDST'],
      ['koboltkor', 'We would like to do a version of this. Seriously.', ['stormelg', 'Seriously: yes.']],
    ],
  },
  {
    by: 'koboltkor',
    age: '1d 15h',
    title: 'Warm-up, take one',
    file: 'warm-up',
    text: 'Don’t do this at home. Or do, but tell your family first.',
  },
  {
    by: 'rasmuselgaard',
    age: '5d 16h',
    title: 'Min fars jakke, på landevejen',
    file: 'country-road',
    text: 'Filmet ud ad vinduet på vej hjem fra Thy, dagen før spejlet faldt af.',
  },
  {
    by: 'marenskov',
    age: '13d',
    title: 'Night crossing',
    file: 'night-crossing',
    text: 'For whoever can’t sleep.',
  },
  {
    by: 'marenskov',
    age: '16d',
    title: 'Demo night in the kitchen',
    file: 'last-song',
    isExclusive: true,
    text: 'The kettle joins in on the second chorus.',
  },
  {
    by: 'marenskov',
    age: '25d',
    title: 'First snow on the ramp',
    file: 'snowfall',
    text: 'The ferry was late. Nobody minded.',
  },
  {
    by: 'amaradelorme',
    age: '20d',
    title: 'Rooftop, one take',
    file: 'rooftop',
    isExclusive: true,
    text: 'We had the roof for twenty minutes and used nineteen of them to find the key.',
  },
  {
    by: 'tidevandtrio',
    age: '5w 1d',
    title: 'Snow on the cymbals',
    file: 'snowfall',
    text: 'Det sneede i Aalborg, og vi havde glemt at lukke ladeporten.',
  },
  {
    by: 'marenskov',
    age: '6w',
    title: 'The road to Helgenæs',
    file: 'country-road',
    text: 'We only stopped for the view, and for the hot dogs.',
  },
  {
    by: 'juno.brask.jazz',
    age: '10w',
    title: 'Last song at the cellar',
    file: 'last-song',
    text: 'Somebody filmed it from table four. Thank you, somebody at table four.',
  },
];
