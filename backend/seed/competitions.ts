import type { SeededContent } from './content';

export interface SeededCompetition extends SeededContent {
  title: string;
  short: string;
  text: string;
  /** Days from today: the last day on which people can take part. */
  endsIn: number;
  entries: number;
  cover: string;
}

export const COMPETITIONS: SeededCompetition[] = [
  {
    by: 'koboltkor',
    age: '4h',
    title: 'Be the twentieth voice',
    short: 'Sing one line with us. Today only.',
    text: 'Record the last line of “Havblik” in your kitchen, your car or your stairwell. The voice we can’t stop listening to joins us on stage at midwinter.',
    endsIn: 0,
    entries: 12,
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
    cover: 'posters/air-guitar',
  },
  {
    by: 'amaradelorme',
    age: '16d',
    title: 'Dance on your stairs',
    short: 'Up, down, or stuck in the middle.',
    text: 'Show me your staircase. My favourites go into the video for “Gold on the Stairs”.',
    endsIn: 20,
    entries: 7,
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
    cover: 'posters/street-sounds',
  },
];
