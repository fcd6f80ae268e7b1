/*
 * Describes the artists' events as plain data, with no code that stores them. Each entry has two
 * independent clocks: age says how long ago it was posted, and inDays when it takes place. As both
 * count from the present, upcoming events stay upcoming whenever the seed runs.
 */
import type { SeededContent } from './content';

/**
 * Who posted it, when, for whom, and the comments below it come from SeededContent. What is added
 * here is the event itself.
 */
export interface SeededEvent extends SeededContent {
  title: string;
  /** Days from today. */
  inDays: number;
  /**
   * Hours and minutes on a 24-hour clock, such as '19:30', kept apart from the day because the day
   * moves with the seed.
   */
  time: string;
  venue: string;
  address: string;
  text: string;
  /**
   * One link or several. Left out where there is nothing to buy in advance, as for the choir's
   * evening in the church.
   */
  tickets?: string[];
  /**
   * A path without a file ending, such as 'posters/low-tide'.
   */
  cover: string;
}

/**
 * Listed from the newest post to the oldest. The last event is the one that is over: posted 10
 * weeks and 5 days ago, which is 75 days, and held 44 days ago, so it was announced 31 days ahead.
 * In a talk, a comment is a username and a text, followed by its replies in the same form.
 */
export const EVENTS: SeededEvent[] = [
  {
    by: 'tidevandtrio',
    age: '2h',
    title: 'Lavvande, the whole album',
    inDays: 3,
    time: '19:30',
    venue: 'Pakhus Nord',
    address: 'Kajgade 12, 9000 Aalborg',
    text: 'We play the album from high tide to low. Doors open at half past six, the bar closes during the quiet parts, and there are many quiet parts.',
    tickets: ['https://billet.example/lavvande'],
    cover: 'posters/low-tide',
    talk: [
      [
        'frejalund',
        'Is there a train home afterwards?',
        ['tidevandtrio', 'At 23:07. We stop in time, promise.'],
      ],
    ],
  },
  {
    by: 'koboltkor',
    age: '22h',
    title: 'Midvinter: syng med!',
    inDays: 5,
    time: '16:00',
    venue: 'Sankt Jørgens Kirke',
    address: 'Strandvej 97, 5700 Svendborg',
    text: 'Ti sange, som alle kan, og én, som ingen kan. Der er gløgg bagefter.',
    cover: 'posters/candles',
  },
  {
    by: 'marenskov',
    age: '4d 3h',
    title: 'Nattens sejlplan: release concert',
    inDays: 9,
    time: '20:00',
    venue: 'Kedelhallen',
    address: 'Havnegade 31, 8000 Aarhus C',
    text: 'The whole band, the borrowed cello, and somebody from the ferry company who asked whether she could come.',
    tickets: ['https://billet.example/maren-skov', 'https://kedelhallen.example/program'],
    cover: 'posters/harbour-hall',
  },
  {
    by: 'junobrask',
    age: '6d 12h',
    title: 'Ice & oscillators',
    inDays: 12,
    time: '23:30',
    venue: 'A boathouse that you know',
    address: 'Refshalevej, 1432 København K',
    text: 'For subscribers, and for them only. Bring a towel and one friend who can keep a secret.',
    isExclusive: true,
    cover: 'posters/boathouse',
  },
  {
    by: 'stormelg',
    age: '9d 8h',
    title: 'Larm for livet',
    inDays: 16,
    time: '21:00',
    venue: 'Remisen',
    address: 'Østre Stationsvej 6, 5000 Odense C',
    text: 'Everything you pay goes to the animal shelter in Odense. The animals are not invited, for their own sake.',
    tickets: ['https://billet.example/larm'],
    cover: 'posters/loud',
  },
  {
    by: 'amaradelorme',
    age: '14d',
    title: 'Une nuit au dixième',
    inDays: 23,
    time: '20:30',
    venue: 'La Lune Rousse',
    address: '14 rue des Vinaigriers, 75010 Paris',
    text: 'Eight musicians on a stage for four.',
    tickets: ['https://lalune.example/amara'],
    cover: 'posters/red-moon',
  },
  {
    by: 'juno.brask.jazz',
    age: '18d',
    title: 'The late, late set',
    inDays: 30,
    time: '22:15',
    venue: 'Källaren på Holmen',
    address: 'Östra Hamngatan 3, 211 25 Malmö',
    text: 'Starts when the last train has left, so nobody has to look at the clock.',
    cover: 'posters/cellar-lamp',
  },
  {
    by: 'rasmuselgaard',
    age: '26d',
    title: 'Køkkenkoncert i Kerteminde',
    inDays: 37,
    time: '18:00',
    venue: 'Hos Birthe og Finn',
    address: 'Langegade 22, 5300 Kerteminde',
    text: 'Der er plads til 25 og suppe til 30.',
    cover: 'posters/kitchen',
  },
  {
    by: 'marenskov',
    age: '10w 5d',
    title: 'Songs for an empty beach',
    inDays: -44,
    time: '17:45',
    venue: 'Nordstranden',
    address: 'Strandvejen, 8240 Risskov',
    text: 'No stage, no lights, no plan B. Dress for wind.',
    cover: 'posters/beach',
  },
];
