/*
 * Holds the seeded posts as plain data; nothing is looked up or checked here. Each entry names its
 * artist by username and its time by age, so the posts keep their distance from now whenever they
 * are seeded. Comments and likes are written beside the post they belong to, in the shape that
 * seedReactions takes. A post may leave those out, and seedReactions then makes up its own from
 * the post's id.
 */
import type { SeededContent } from './records';

/**
 * Adds words and pictures to what all seeded content shares: artist, age, exclusivity and
 * reactions. Only the text is required here, so a post without pictures leaves the field out. The
 * same goes for the inherited flags: a post is marked exclusive by isExclusive: true, and the
 * others simply don't mention it.
 */
export interface SeededPost extends SeededContent {
  /**
   * Plain text in whichever language the artist writes. A blank line between paragraphs is written
   * as two line breaks inside the string, as in the post about the tide.
   */
  text: string;
  /**
   * Folder and name without an extension, for instance photos/night-ferry. The folder has to be
   * there, because a still from a video lies under videos and not under photos. This differs from
   * the pictures of a pitch application, which are bare names. The seed test looks up the images
   * of the seeded posts, so a name without a file behind it shows up there.
   */
  pictures?: string[];
}

/**
 * Newest first, from 18 minutes to 19 weeks. An age also limits how far apart the comments can
 * lie. Take the first post: its talk holds three remarks and one reply, which makes eight strings,
 * so seedReactions divides the 18 minutes by nine and puts the four comments 2, 4, 6 and 8 minutes
 * after the post. A reply directly follows the remark it answers, before the next remark. The
 * usernames in talk and likedBy become profile ids, so a misspelt one would point at another id.
 */
export const POSTS: SeededPost[] = [
  {
    by: 'marenskov',
    age: '18m',
    text: '02:40, somewhere between Aarhus and Odden. The whole car deck hums in B flat, and I finally have a last verse.',
    pictures: ['photos/night-ferry'],
    likedBy: ['amaradelorme'],
    talk: [
      [
        'frejalund',
        'Please tell me you recorded the hum.',
        ['marenskov', 'Eleven minutes of it. My phone is full.'],
      ],
      ['tidevandtrio', 'B flat is the ferry’s best key.'],
      ['linneaberg', 'Safe crossing! See you on Friday.'],
    ],
  },
  {
    by: 'juno.brask.jazz',
    age: '3h',
    isExclusive: true,
    text: 'For you who keep the lamp on: the very first take of the ballad, and the reason my bass wears a plaster.',
    pictures: ['photos/bass-by-the-lamp'],
    talk: [['frejalund', 'That second chorus! I had to sit down.']],
  },
  {
    by: 'rasmuselgaard',
    age: '7h',
    text: 'Jeg har lige talt efter: 41 mennesker, to hunde og en baby med høreværn. Tak, Faaborg. I synger bedre end mig, og det siger jeg ikke til alle.',
    talk: [
      [
        'mikkel.holm',
        'Den ene hund var min. Han plejer ikke at sidde stille.',
        ['rasmuselgaard', 'Han fik en plads på gæstelisten.'],
      ],
      ['kystlinjekaffe', 'Kaffen var også god, ikke?'],
    ],
  },
  {
    by: 'marenskov',
    age: '11h',
    isExclusive: true,
    text: 'Three pages from the album’s notebook. Yes, verse two of “Kajplads 9” used to be about soup. It was good soup.',
    pictures: ['photos/notebook', 'photos/guitar-by-the-window', 'photos/tape-machine'],
    talk: [
      ['linneaberg', 'Bring back the soup verse.'],
      ['brandon', 'I would buy the soup version.', ['marenskov', 'Noted. Literally.']],
    ],
  },
  {
    by: 'koboltkor',
    age: '1d 2h',
    text: 'Nineteen voices, one radiator and somebody’s birthday. Rehearsals for midwinter have begun!',
    pictures: ['photos/choir'],
    talk: [
      [
        'aisharahman',
        'Happy birthday, somebody!',
        ['koboltkor', 'It was Torben. He cried during the Kyrie.'],
      ],
    ],
  },
  {
    by: 'stormelg',
    age: '1d 5h',
    text: 'New amps. The neighbours have been told by letter, the church by choir.',
    pictures: ['photos/amplifiers'],
  },
  {
    by: 'amaradelorme',
    age: '1d 9h',
    text: 'Fenêtre ouverte, the last métro goes by, and the chorus sits where it should. Paris, you are loud and I love you.',
    pictures: ['photos/tenth-floor'],
  },
  {
    by: 'tidevandtrio',
    age: '2d',
    text: 'We recorded the tide going out for eleven minutes. Then a dog ran through the take.\n\nWe kept the dog.',
    pictures: ['photos/mudflats'],
    talk: [['frejalund', 'Credit the dog!', ['tidevandtrio', 'Bølle, 4 years old. Percussion.']]],
  },
  {
    by: 'junobrask',
    age: '2d 6h',
    text: 'Patch notes, literally. Everything blue is bass. Everything orange is a mistake that I like.',
    pictures: ['photos/modular-synth', 'photos/patch-cables'],
  },
  {
    by: 'rasmuselgaard',
    age: '3d',
    text: 'The van made it to Thy and back. On the way it lost a mirror, a hubcap and, near Viborg, its will to live. A man named Jørgen opened his garage on a Sunday evening, fixed it with a spoon, and wouldn’t take any money. He asked for a song instead, so I played him three. His wife cried, he pretended to look for a tool.\n\nThat is the whole job, I think. You drive around with a guitar until somebody needs to look for a tool.',
    pictures: ['photos/van-at-dusk', 'photos/dunes'],
    talk: [
      ['kystlinjekaffe', 'Jørgen gets free coffee here for life.'],
      ['mikkel.holm', 'Jeg pudser også lige noget værktøj.'],
    ],
  },
  {
    by: 'marenskov',
    age: '3d 8h',
    text: 'Is there a cello in Svendborg that I could borrow on Thursday? I bring cake.',
    talk: [
      [
        'koboltkor',
        'Alto row two has one. What kind of cake?',
        ['marenskov', 'Any kind alto row two wants.'],
      ],
    ],
  },
  {
    by: 'juno.brask.jazz',
    age: '4d',
    text: 'Malmö, tack. You were so quiet in the ballad that I heard the ice in somebody’s glass melt.',
    pictures: ['photos/jazz-cellar'],
  },
  {
    by: 'koboltkor',
    age: '5d',
    isExclusive: true,
    text: 'Til jer, der støtter koret: noderne til “Havblik” ligger klar. Altstemmen er den sjove. Sig det ikke til sopranerne.',
  },
  {
    by: 'amaradelorme',
    age: '6d',
    text: 'They smell like a new car and sound like home. Test pressings!',
    pictures: ['photos/test-pressing'],
  },
  {
    by: 'stormelg',
    age: '8d',
    isExclusive: true,
    text: 'Behind the stage in Odense: antlers, gaffer tape, and a cheese platter that nobody ordered and everybody ate.',
    pictures: ['photos/backstage', 'photos/antlers'],
  },
  {
    by: 'tidevandtrio',
    age: '10d',
    text: 'Tre klaverer på tre dage. Det ene var stemt.',
    pictures: ['photos/piano-keys', 'photos/lighthouse', 'photos/three-cups'],
  },
  {
    by: 'junobrask',
    age: '12d',
    text: 'A still from Tuesday’s shoot. Water: three degrees. Singer: brave. Cameraman: also in the water, less happy.',
    pictures: ['videos/harbour-bath'],
  },
  {
    by: 'marenskov',
    age: '15d',
    text: 'One week, one stove, no signal. If you hear a crackle on the album, it is birch.',
    pictures: ['photos/cabin'],
  },
  {
    by: 'rasmuselgaard',
    age: '19d',
    text: 'Min far ringede for at høre, om sangen om jakken handler om hans jakke. Det gør den. Nu vil han have den tilbage.',
  },
  {
    by: 'amaradelorme',
    age: '24d',
    isExclusive: true,
    text: 'The two dresses. I let the band vote, and the band is wrong. You decide.',
    pictures: ['photos/gold-dress', 'photos/red-dress'],
  },
  {
    by: 'koboltkor',
    age: '30d',
    text: 'We sang on a ship. The ship sang back.',
    pictures: ['photos/tall-ship'],
  },
  {
    by: 'juno.brask.jazz',
    age: '5w 2d',
    text: 'Found in my aunt’s attic: my grandfather’s records, with his pencil marks beside every solo he liked. He liked all of them.',
    pictures: ['photos/old-records'],
  },
  { by: 'stormelg', age: '6w 3d', text: 'Thank you, Copenhagen! Sorry about the ceiling.' },
  {
    by: 'tidevandtrio',
    age: '8w 4d',
    text: 'This is where the second movement comes from. Bring boots.',
    pictures: ['photos/dunes'],
  },
  {
    by: 'marenskov',
    age: '11w',
    text: 'I turned round to drink some water, and this is what I saw. Aarhus, I have no words, and words are all I do.',
    pictures: ['photos/from-the-stage'],
  },
  {
    by: 'junobrask',
    age: '15w',
    text: 'Six in the morning, last record, nobody had left.',
    pictures: ['photos/sunrise-set'],
  },
  {
    by: 'rasmuselgaard',
    age: '19w',
    text: 'Første dag med ny guitar. Den gamle er fornærmet og står i hjørnet.',
    pictures: ['photos/new-guitar'],
  },
];
