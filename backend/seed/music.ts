/*
 * Lists the artists' songs and albums as plain data. The two lists meet in the file names: a song
 * that is also an album track uses the same file in both places, while tracks such as 'Towel'
 * exist on their album alone. Titles matter beyond display, because the seeds for the library and
 * the notifications find some of this music by its title.
 */
import type { GenreName } from './genres';
import type { SeededContent } from './records';

/** A song's sound and artwork both go by its file's name. */
export interface SeededSong extends SeededContent {
  /**
   * Changing a title can break what refers to it: the library looks for one that begins with
   * 'Koldt vand', and the choir's notifications build an id from 'Havblik'.
   */
  title: string;
  /**
   * A bare name without folder or ending, in plain letters even where the title has others:
   * 'Fyrtårn (demo)' goes by 'fyrtaarn'.
   */
  file: string;
  /**
   * Written by hand, so it has to be changed along with the sound file.
   */
  seconds: number;
  /**
   * Limited to the names in GENRES, so a misspelt genre fails the type check.
   */
  genre: GenreName;
  /** Who is named beside the artist. */
  mainArtist?: string;
}

/**
 * Subscribers can be asked for at two levels: isExclusive covers the album as a whole, and the
 * mark on a track covers that track. The mark can stand on any track, as on the second one of
 * 'Havnebad'. Tracks carry no length, unlike songs.
 */
export interface SeededAlbum extends SeededContent {
  /**
   * Part of what identifies an album elsewhere: the library finds 'Windows Open' by it, and a
   * notification builds its id from 'Nattens sejlplan'.
   */
  title: string;
  /**
   * A bare name like a song's file, but for the picture alone, since the sounds belong to the
   * tracks.
   */
  artwork: string;
  genre: GenreName;
  /** Who is named in place of the artist alone. */
  mainArtists?: string;
  text: string;
  /** Titles and files. The last one may be for subscribers only. */
  tracks: [title: string, file: string, exclusive?: 'exclusive'][];
}

/**
 * Listed from the newest to the oldest. A song's own isExclusive is independent of any album it is
 * on: 'Takkernes tid' is open to everyone here, although 'Elgens år', which contains it, is for
 * subscribers. In a talk, each comment is a username and a text, and the pairs after them are its
 * replies.
 */
export const SONGS: SeededSong[] = [
  {
    by: 'junobrask',
    age: '52m',
    title: 'Koldt vand',
    file: 'koldt-vand',
    seconds: 19,
    genre: 'Electronic',
    talk: [
      ['brandon', 'The drop at the end is exactly how it feels to jump in.'],
      [
        'linneaberg',
        'On repeat since it came out. So, for 40 minutes.',
        ['junobrask', 'That is eighty plays. Thank you, all eighty of you.'],
      ],
    ],
  },
  {
    by: 'rasmuselgaard',
    age: '14h',
    title: 'Halvvejs til Nyborg',
    file: 'halvvejs-til-nyborg',
    seconds: 16,
    genre: 'Country',
  },
  {
    by: 'amaradelorme',
    age: '1d 20h',
    title: 'Dixième étage',
    file: 'dixieme-etage',
    seconds: 19,
    genre: 'Soul',
    mainArtist: 'Amara Delorme, Les Voisins',
  },
  {
    by: 'marenskov',
    age: '2d 12h',
    title: 'Fyrtårn (demo)',
    file: 'fyrtaarn',
    seconds: 18,
    genre: 'Folk',
    isExclusive: true,
  },
  {
    by: 'stormelg',
    age: '4d 10h',
    title: 'Takkernes tid',
    file: 'takkernes-tid',
    seconds: 16,
    genre: 'Metal',
  },
  {
    by: 'juno.brask.jazz',
    age: '5d 8h',
    title: 'Slow Harbour',
    file: 'slow-harbour',
    seconds: 17,
    genre: 'Jazz',
    isExclusive: true,
  },
  { by: 'tidevandtrio', age: '7d', title: 'Ebb, 04:12', file: 'ebb', seconds: 16, genre: 'Ambient' },
  { by: 'koboltkor', age: '9d', title: 'Havblik', file: 'havblik', seconds: 18, genre: 'Choir' },
  {
    by: 'marenskov',
    age: '17d',
    title: 'Sidste færge hjem',
    file: 'sidste-faerge-hjem',
    seconds: 19,
    genre: 'Singer-songwriter',
    mainArtist: 'Maren Skov feat. Kobolt Kor',
    talk: [['koboltkor', 'We hum in the second verse. All nineteen of us. In a kitchen.']],
  },
  {
    by: 'junobrask',
    age: '21d',
    title: 'Sinus & Sauna',
    file: 'sinus-sauna',
    seconds: 18,
    genre: 'Techno',
    isExclusive: true,
    isFavourite: true,
  },
  {
    by: 'amaradelorme',
    age: '33d',
    title: 'Gold on the Stairs',
    file: 'gold-on-the-stairs',
    seconds: 18,
    genre: 'R&B',
  },
  {
    by: 'rasmuselgaard',
    age: '7w 1d',
    title: 'Min fars jakke',
    file: 'min-fars-jakke',
    seconds: 17,
    genre: 'Singer-songwriter',
  },
  {
    by: 'stormelg',
    age: '9w 3d',
    title: 'Jern og regn',
    file: 'jern-og-regn',
    seconds: 17,
    genre: 'Rock',
    isExclusive: true,
  },
  {
    by: 'juno.brask.jazz',
    age: '13w',
    title: 'Two Rooms, One Lamp',
    file: 'two-rooms',
    seconds: 16,
    genre: 'Jazz',
  },
];

/**
 * Also from the newest to the oldest. A track repeats the file of the song it shares a recording
 * with, but may have another title: 'Fyrtårn' here and 'Fyrtårn (demo)' among the songs both use
 * 'fyrtaarn'. Where a track is for subscribers and also stands among the songs, both places need
 * their own mark, as 'Sinus & Sauna' has.
 */
export const ALBUMS: SeededAlbum[] = [
  {
    by: 'amaradelorme',
    age: '9h',
    title: 'Windows Open',
    artwork: 'windows-open',
    genre: 'Soul',
    text: 'Nine months, one staircase, and every neighbour who ever knocked on the wall in time.',
    tracks: [
      ['Dixième étage', 'dixieme-etage'],
      ['Gold on the Stairs', 'gold-on-the-stairs'],
      ['Laundry Day', 'laundry-day'],
      ['Bonne nuit, Madame Roux', 'madame-roux', 'exclusive'],
    ],
  },
  {
    by: 'marenskov',
    age: '3d 2h',
    title: 'Nattens sejlplan',
    artwork: 'nattens-sejlplan',
    genre: 'Folk',
    mainArtists: 'Maren Skov feat. Kobolt Kor',
    text: 'Skrevet på færger, sunget ind i et køkken. Play it after dark, from beginning to end, with a coat on. The cello is borrowed and has to be back by Monday. The nineteen voices in the second song are Kobolt Kor, who came for dinner and stayed for the chorus. Tak til natbåden.',
    tracks: [
      ['Kajplads 9', 'kajplads-9'],
      ['Sidste færge hjem', 'sidste-faerge-hjem'],
      ['Bildæk B', 'bildaek-b'],
      ['Fyrtårn', 'fyrtaarn', 'exclusive'],
    ],
    talk: [
      ['frejalund', 'Kajplads 9. That is the comment.'],
      [
        'brandon',
        'Listened to it on an actual ferry. I can recommend it.',
        ['marenskov', 'Which crossing? I need to know who was on deck.'],
        ['brandon', 'Aarhus to Odden, the late one. Two of us and a dog.'],
        ['frejalund', 'The dog has taste.'],
      ],
      ['linneaberg', 'When does the vinyl come?', ['marenskov', 'In March, if the press doesn’t freeze.']],
    ],
  },
  {
    by: 'tidevandtrio',
    age: '11d',
    title: 'Lavvande',
    artwork: 'lavvande',
    genre: 'Jazz',
    text: 'Piano, drums, and eleven minutes of sand.',
    tracks: [
      ['Ebb, 04:12', 'ebb'],
      ['Sandorm', 'sandorm'],
      ['Bølle Runs Through', 'boelle'],
    ],
  },
  {
    by: 'stormelg',
    age: '27d',
    title: 'Elgens år',
    artwork: 'elgens-aar',
    genre: 'Metal',
    isExclusive: true,
    text: 'Fire årstider. Alle sammen tunge.',
    tracks: [
      ['Takkernes tid', 'takkernes-tid'],
      ['Jern og regn', 'jern-og-regn'],
      ['Mose', 'mose'],
    ],
  },
  {
    by: 'junobrask',
    age: '6w',
    title: 'Havnebad',
    artwork: 'havnebad',
    genre: 'Electronic',
    text: 'Best below ten degrees.',
    tracks: [
      ['Koldt vand', 'koldt-vand'],
      ['Sinus & Sauna', 'sinus-sauna', 'exclusive'],
      ['Towel', 'towel'],
    ],
  },
  {
    by: 'koboltkor',
    age: '12w',
    title: 'Nitten',
    artwork: 'nitten',
    genre: 'Choir',
    text: 'Nineteen songs were planned. We stopped at two, because they were the good ones.',
    tracks: [
      ['Havblik', 'havblik'],
      ['Midvinter', 'midvinter'],
    ],
  },
  {
    by: 'juno.brask.jazz',
    age: '17w',
    title: 'Blue Kitchen Sessions',
    artwork: 'blue-kitchen',
    genre: 'Jazz',
    isExclusive: true,
    text: 'Voice, double bass and a fridge in F.',
    tracks: [
      ['Slow Harbour', 'slow-harbour'],
      ['Two Rooms, One Lamp', 'two-rooms'],
      ['The Fridge in F', 'fridge-in-f'],
    ],
  },
];
