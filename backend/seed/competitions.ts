/*
 * Holds the competitions that the seed publishes, and the shape in which they are written down.
 * The content seed takes out the texts, dates and cover for the competition record. What is left,
 * such as author, age, talk and entries, goes on to the code that seeds reactions and entries.
 * Dates are relative to the day of seeding, so the list doesn't grow stale.
 */
import type { EntryMethod } from '../graphql/resolvers.generated';
import type { SeededContent } from './records';

/**
 * The inherited fields say who published it, how long ago, whether it is exclusive and what people
 * say about it. Those added here belong to competitions alone.
 */
export interface SeededCompetition extends SeededContent {
  /**
   * Part of the id, together with `by` and the version, so one artist needs a different title for
   * each competition. Later versions store it with an addition, such as “Draw the ferry (live)”.
   */
  title: string;
  /**
   * The teaser, stored as `shortInfo`, apart from the full description.
   */
  short: string;
  /**
   * Stored as the description, exactly as written and the same in every version. It can hold line
   * breaks.
   */
  text: string;
  /** Days from today: the last day on which people can take part. */
  endsIn: number;
  /**
   * The kinds of entry that are accepted, stored as `entryMethods`. Keep `entered` in step with
   * it: in the list below each file is of a kind that its competition takes.
   */
  takes: EntryMethod[];
  /**
   * How many entries there are, not how many files. In each competition below it is larger than
   * the number of files, as with 12 entries and two recordings, so files have to repeat.
   */
  entries: number;
  /** The entries' files, over and over. */
  entered: string[];
  /** Everybody claps for the last one who came. */
  hasFavourite?: boolean;
  /**
   * A short name without folder prefix or ending: `posters/remix` is stored as
   * `uploads/images/posters/remix.jpg`. The files in `entered`, by contrast, are written as full
   * keys.
   */
  cover: string;
}

/**
 * An `endsIn` of 0 ends today, and a negative one is already over: “Draw the ferry” began 22 days
 * ago and ended 4 days ago. The age has to reach further back than the end, or a competition would
 * end before it starts. Repeated versions move 140 days back each, so from version 1 on all of
 * these are over; even the longest, at 41, lands on -99.
 */
export const COMPETITIONS: SeededCompetition[] = [
  {
    by: 'koboltkor',
    age: '4h',
    title: 'Be the twentieth voice',
    short: 'Sing one line with us. Today only.',
    text: 'Record the last line of “Havblik” in your kitchen, your car or your stairwell. The voice we can’t stop listening to joins us on stage at midwinter.',
    endsIn: 0,
    entries: 12,
    takes: ['AUDIO'],
    entered: ['uploads/attachments/hummed-chorus.m4a', 'uploads/attachments/from-the-bus.m4a'],
    cover: 'posters/twentieth-voice',
    talk: [
      ['aisharahman', 'Does the shower count as a stairwell?', ['koboltkor', 'The shower counts double.']],
    ],
  },
  {
    by: 'junobrask',
    age: '2d 20h',
    title: 'Remix “Koldt vand”',
    short: 'All stems are yours. Make it warmer or colder.',
    text: 'Send up to three minutes. I listen to every single one, in the sauna, until the speaker gives up. The winner comes out on the next EP, with a real contract and real money.',
    endsIn: 12,
    entries: 9,
    takes: ['AUDIO'],
    entered: [
      'media/songs/sinus-sauna.m4a',
      'media/songs/towel.m4a',
      'uploads/attachments/hummed-chorus.m4a',
    ],
    cover: 'posters/remix',
  },
  {
    by: 'stormelg',
    age: '7d 6h',
    title: 'Danmarks vildeste luftguitar',
    short: 'Tredive sekunder. Ingen guitar.',
    text: 'Film dig selv til soloen i “Takkernes tid”. Vinderen får en rigtig guitar, så det holder op.',
    endsIn: 6,
    entries: 5,
    takes: ['VIDEO'],
    entered: ['uploads/attachments/soundcheck.mp4', 'media/videos/rooftop.mp4'],
    cover: 'posters/air-guitar',
  },
  {
    by: 'rasmuselgaard',
    age: '12d 9h',
    title: 'Your rehearsal room',
    short: 'The smaller, the better.',
    text: 'Show me where you practise. A photo, a song through the wall, a tour in thirty seconds.\nI bring the coffee and play an evening in the one I like best.',
    endsIn: 9,
    takes: ['VIDEO', 'AUDIO', 'PHOTO'],
    entries: 6,
    entered: [
      'uploads/images/photos/amplifiers.jpg',
      'uploads/attachments/soundcheck.mp4',
      'uploads/attachments/hummed-chorus.m4a',
      'uploads/images/photos/piano-keys.jpg',
    ],
    cover: 'photos/patch-cables',
    talk: [
      [
        'frejalund',
        'Does a wardrobe count? I sing in mine.',
        ['rasmuselgaard', 'Leave the coats in, they help.'],
      ],
    ],
  },
  {
    by: 'amaradelorme',
    age: '16d',
    title: 'Dance on your stairs',
    short: 'Up, down, or stuck in the middle.',
    text: 'Show me your staircase. My favourites go into the video for “Gold on the Stairs”.',
    endsIn: 20,
    entries: 7,
    takes: ['VIDEO', 'PHOTO'],
    entered: [
      'media/videos/warm-up.mp4',
      'uploads/images/photos/red-dress.jpg',
      'uploads/images/photos/gold-dress.jpg',
    ],
    isExclusive: true,
    cover: 'posters/stairs',
  },
  {
    by: 'marenskov',
    age: '22d',
    title: 'Draw the ferry',
    short: 'Children first, grown-ups welcome.',
    text: 'The best drawing becomes the poster of the spring tour. Crayons, please.',
    endsIn: -4,
    entries: 14,
    takes: ['PHOTO'],
    entered: ['tall-ship', 'night-ferry', 'lighthouse', 'mudflats', 'dunes'].map(
      (name) => `uploads/images/photos/${name}.jpg`,
    ),
    hasFavourite: true,
    cover: 'posters/draw-the-ferry',
  },
  {
    by: 'tidevandtrio',
    age: '9w',
    title: 'What does your street sound like?',
    short: 'One minute, no talking.',
    text: 'We make a piece out of your minutes and play it in Aalborg in the spring.',
    endsIn: 41,
    entries: 3,
    takes: ['AUDIO', 'VIDEO'],
    entered: ['uploads/attachments/from-the-bus.m4a', 'media/videos/country-road.mp4'],
    cover: 'posters/street-sounds',
  },
];
