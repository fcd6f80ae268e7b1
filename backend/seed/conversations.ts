/*
 * Fills the document store with chats between fans and artists, and the database with the messages
 * that fans have left to write. The chats are kept as short scripts: a conversation holds talks,
 * and a talk holds an age and its lines, which small helpers shorten. seedConversations flattens
 * the talks into one list of timed lines, turns each line into a stored message and derives the
 * chat's own document from the first and last of them. Both seeding functions look people up by
 * profileId, so the profiles must be in the database before they run.
 */
import { shownInLists } from '../chat/participants';
import type { MessageMedia, StoredMessage } from '../chat/records';
import type { Database } from '../database';
import type { DocumentStore } from '../docstore';
import { profileId } from './accounts';
import { type Age, momentAgo } from './moments';
import { seedId } from './seedId';

/** How many messages fans have left to write to an artist. */
const CREDITS: [fan: string, artist: string, remaining: number][] = [
  ['brandon', 'marenskov', 34],
  ['frejalund', 'marenskov', 1],
  ['mikkel.holm', 'stormelg', 12],
];

/**
 * One message in shorthand. What is left out gets its default when the message is built: no media,
 * no reaction, not unsent.
 */
interface Line extends Partial<Pick<StoredMessage, 'media' | 'reaction' | 'isUnsent'>> {
  /**
   * A username, which profileId turns into the sender's id.
   */
  by: string;
  /**
   * Missing or empty for a line that is just a picture, a recording or an unsent message. Both are
   * stored as null.
   */
  text?: string;
  /** The text of an earlier line that this one answers. */
  answers?: string;
}

/** What was said in one go, a minute or two between the lines. */
type Talk = [begun: Age, ...lines: Line[]];

/**
 * The order of the two usernames doesn't matter, because their ids are sorted before they name the
 * chat. Talks have to be written oldest first, since nothing sorts them later and the last line
 * becomes the chat's latest message.
 */
interface Conversation {
  between: [string, string];
  talks: Talk[];
  /** So many of the last lines haven't been read. */
  unread?: number;
}

const photo = (name: string) => `uploads/images/photos/${name}.jpg`;
/**
 * One name gives an 'image' with just a url. Two or more give a 'gallery', where images holds
 * every path and url repeats the first one, so ('lighthouse', 'night-ferry') has two images and
 * the lighthouse as its url.
 */
const pictures = (...names: string[]): MessageMedia => ({
  type: names.length > 1 ? 'gallery' : 'image',
  url: photo(names[0] ?? ''),
  images: names.length > 1 ? names.map(photo) : null,
  duration: null,
});
const recording = (type: 'audio' | 'video', file: string, duration: number): MessageMedia => ({
  type,
  url: `uploads/attachments/${file}`,
  images: null,
  duration,
});

/**
 * Shorthand for the two who talk the most. The extra fields are spread last, so they add media, a
 * reaction or an answer to the line.
 */
const maren = (text: string, more?: Partial<Line>): Line => ({ by: 'marenskov', text, ...more });
const brandon = (text: string, more?: Partial<Line>): Line => ({ by: 'brandon', text, ...more });

/** A summer and an autumn on tour, and somebody who was there, or would have liked to be. */
const TOWNS = [
  'Skagen',
  'Frederikshavn',
  'Aalborg',
  'Viborg',
  'Silkeborg',
  'Ebeltoft',
  'Vejle',
  'Esbjerg',
  'Ribe',
  'Sønderborg',
  'Middelfart',
  'Odense',
  'Nyborg',
  'Svendborg',
];
/**
 * Each entry takes a town and gives Brandon's line and Maren's reply, in that order.
 */
const ON_TOUR: ((town: string) => [string, string])[] = [
  (town) => [
    `Are you really playing ${town} on a Tuesday?`,
    `${town}, on a Tuesday, at seven. Bring a scarf.`,
  ],
  (town) => [`I can't make it to ${town}. My boss says no.`, 'Tell your boss that I said yes.'],
  (town) => [`How was ${town}?`, `Small room, loud people. ${town} knows how to sing along.`],
  (town) => [`Someone filmed the encore in ${town}!`, `Then all of ${town} knows that I forgot a verse.`],
  (town) => [`Is there a shirt left from ${town}?`, 'Two, size XL, and a tea towel.'],
  (town) => [`What did you eat in ${town}?`, `Soup. The bus still smells of leeks from ${town}.`],
  (town) => [`The ferry song fits ${town} so well.`, 'I wrote the bridge there, on a parking ticket.'],
  (town) => [`Did my sister say hello in ${town}?`, 'She did, and she sang louder than I did.'],
  (town) => [
    `Which song opened the night in ${town}?`,
    'The slow one. People were still hanging up their coats.',
  ],
  (town) => [`${town} has the best church for an echo.`, `They let us in for ten minutes. I cried for nine.`],
  (town) => [`My train to ${town} is late. Start without me!`, 'We waited. The drummer wanted cake anyway.'],
  (town) => [`That was my first concert in ${town}.`, 'Mine too. We both did well.'],
  (town) => [`The local paper in ${town} gave you five stars.`, 'Out of how many?'],
  (town) => [`I left my umbrella at the venue in ${town}.`, 'A blue one? It is on tour with us now.'],
  (town) => [`Will you play the new one in ${town}?`, `Only if nobody in ${town} records it.`],
  (town) => [`I recorded nothing in ${town}. Promise.`, 'I saw you put the phone away. Thank you.'],
  (town) => [`Was that a real accordion in ${town}?`, 'Real, borrowed, and very heavy.'],
  (town) => [`There is a mural of a herring in ${town}.`, 'We have nine photos of that herring.'],
  (town) => [`It rained through the whole set in ${town}.`, `And nobody left. ${town}, I owe you one.`],
  (town) => [
    `The second voice in ${town}, who was that?`,
    'My cousin. She came to see us and stayed on stage.',
  ],
  (town) => [`How do you sleep after a night like ${town}?`, 'Badly, and with a smile.'],
  (town) => [`They named a bun after you in ${town}.`, 'Cinnamon?'],
  (town) => [`I told the bus driver in ${town} about you.`, 'He came! He stood by the door, in uniform.'],
];
/**
 * Has to stay below the number of pairs in ON_TOUR, or a town would hear the same exchange twice.
 */
const TALKS_IN_A_TOWN = 8;

/**
 * Fourteen towns with eight talks each make 112 talks of two lines, which gives the chat a long
 * history to scroll through.
 */
const tour: Talk[] = TOWNS.flatMap((town, place) =>
  Array.from({ length: TALKS_IN_A_TOWN }, (_, index): Talk => {
    // Counts on through the 23 pairs from one town to the next, so neighbouring towns don't begin
    // alike: Skagen takes pairs 0 to 7, Frederikshavn 8 to 15, and Aalborg 16 to 22 and then 0.
    // The remainder is always a valid index, so the empty pair is there for the type checker.
    const [question, answer] = ON_TOUR[(place * TALKS_IN_A_TOWN + index) % ON_TOUR.length]?.(town) ?? [
      '',
      '',
    ];
    // Each town begins 13 days after the one before and takes eight days in a row. Skagen runs
    // from 215 to 208 days ago, Svendborg from 46 to 39, which fits between the talks at 240 and
    // 26 days written out below. The added hours run 0, 5, 1, 6, 2, 7, 3, 8 and stay under a day,
    // so they vary the time without changing the order.
    const day = 215 - place * 13 - index;
    return [`${day}d ${(index * 5) % 9}h`, brandon(question), maren(answer)];
  }),
);

/**
 * Lines that are answered have to be quoted word for word in answers, and the unread lines at the
 * end of a chat should all come from the person who wrote last, because the count is given to the
 * other one.
 */
const CONVERSATIONS: Conversation[] = [
  {
    between: ['brandon', 'marenskov'],
    unread: 1,
    talks: [
      [
        '240d',
        brandon('Hi Maren! I bought a bundle just to say: the lighthouse song got me through March.'),
        maren('Hi Brandon. That is the best use of a bundle I have heard of.', { reaction: '❤️' }),
      ],
      ...tour,
      [
        '26d',
        maren('Home again. This is what the kitchen looks like.', {
          media: pictures('old-records', 'three-cups', 'test-pressing'),
        }),
        brandon('Is that the new record?', { answers: 'Home again. This is what the kitchen looks like.' }),
        maren("That's the new record. Nobody plays the new record."),
      ],
      [
        '12d 3h',
        brandon('Which of these should I frame?'),
        brandon('', { media: pictures('lighthouse', 'night-ferry') }),
        maren('The ferry. Always the ferry.', { reaction: '👍' }),
        maren('', { media: pictures('night-ferry') }),
      ],
      [
        '5d 2h',
        maren('', { media: recording('audio', 'hummed-chorus.m4a', 7) }),
        maren('New chorus. Tell me honestly.'),
        brandon('I have played it nine times.', { answers: 'New chorus. Tell me honestly.' }),
        brandon('Ten.', { reaction: '😂' }),
      ],
      [
        '2d 4h',
        brandon('', { isUnsent: true }),
        brandon('Wrong chat, sorry!'),
        maren('I saw nothing.', { reaction: '😂' }),
        maren('', { media: recording('video', 'soundcheck.mp4', 8) }),
        brandon('Is it that cold on the pier?'),
        maren('Colder. The guitar went out of tune between two chords.'),
      ],
      [
        '22h',
        brandon('Are the doors at seven or at eight on Saturday?'),
        maren('Seven. I go on at eight, and the good seats are gone by half past.'),
        brandon('Then I will be there at six. With tea.'),
      ],
      ['35m', maren('Bring two cups.')],
    ],
  },
  {
    between: ['frejalund', 'marenskov'],
    talks: [
      [
        '9d',
        { by: 'frejalund', text: 'Kommer du til Aarhus igen til foråret?' },
        maren('Ja! I april, men sig det ikke til nogen endnu.'),
      ],
      [
        '1d 5h',
        { by: 'frejalund', text: 'Jeg har ikke sagt det til nogen. Næsten.' },
        { by: 'frejalund', media: pictures('sunrise-set') },
        maren('Næsten er også noget.', { reaction: '😂' }),
      ],
    ],
  },
  {
    between: ['kystlinjekaffe', 'marenskov'],
    unread: 2,
    talks: [
      [
        '4d',
        { by: 'kystlinjekaffe', text: 'Hello Maren, we would love to name a roast after your album.' },
        maren('What does it taste of?'),
        { by: 'kystlinjekaffe', text: 'Dark chocolate, and a little salt.' },
      ],
      [
        '6h',
        { by: 'kystlinjekaffe', media: pictures('three-cups') },
        { by: 'kystlinjekaffe', text: 'The samples are on their way to you.' },
      ],
    ],
  },
  {
    between: ['mikkel.holm', 'stormelg'],
    talks: [
      [
        '3d',
        { by: 'mikkel.holm', text: 'My ears still ring. Thank you.' },
        { by: 'stormelg', text: 'WE TOLD YOU. EARPLUGS.' },
        { by: 'mikkel.holm', text: 'What?', reaction: '😂' },
      ],
    ],
  },
];

const BETWEEN_LINES_MS = 80_000;

/**
 * The credits belong to the fan's user but to the artist's profile, hence the detour through the
 * fan's profile. A fan without a profile would get an empty userId.
 */
export function seedMessageCredits(database: Database) {
  for (const [fan, artist, remaining] of CREDITS) {
    const userId = database.profiles.get(profileId(fan))?.userId ?? '';
    const id = seedId(`credits ${fan} ${artist}`);
    database.messageCredits.add({ id, userId, artistProfileId: profileId(artist), remaining });
  }
}

export function seedConversations(documents: DocumentStore, { profiles }: Database) {
  for (const { between, talks, unread = 0 } of CONVERSATIONS) {
    // Lines of a talk follow each other by 80 seconds, counted from its beginning: three lines
    // begun 22 hours ago stand at 0, 80 and 160 seconds after that moment. A talk mustn't begin so
    // recently that its last line lands in the future.
    const lines = talks.flatMap(([begun, ...said]) =>
      said.map((line, index) => ({ line, time: Date.parse(momentAgo(begun)) + index * BETWEEN_LINES_MS })),
    );
    // A username without a profile drops out here instead of leaving a gap in the list.
    const people = between.flatMap((username) => profiles.get(profileId(username)) ?? []);
    // Sorted, so that the same two people get the same chat path whoever is named first.
    const participantIds = people.map(({ id }) => id).sort();
    const chat = `chats/${participantIds.join('_')}`;
    // Made from the line's place in the whole chat, so a reply can name the id of another message
    // before that message is built. A line put in the middle changes the ids of all that follow.
    const idOf = (index: number) => seedId(`message ${chat} ${index}`);

    const messages = lines.map(({ line, time }, index): [string, StoredMessage] => {
      const answeredAt = lines.findIndex(({ line: { text } }) => line.answers && text === line.answers);
      const answered = lines[answeredAt]?.line;
      // With five lines and two unread, indexes 0 to 2 are read and 3 and 4 are not.
      const isRead = index < lines.length - unread;
      const message: StoredMessage = {
        senderId: profileId(line.by),
        text: line.text || null,
        media: line.media ?? null,
        timestamp: new Date(time),
        reaction: line.reaction ?? null,
        isUnsent: line.isUnsent ?? false,
        read: isRead,
        seen: isRead,
        replyTo: answered
          ? {
              id: idOf(answeredAt),
              parentIsMine: answered.by === line.by,
              text: answered.text ?? null,
              media: answered.media ?? null,
            }
          : null,
      };
      return [`${chat}/messages/${idOf(index)}`, message];
    });
    // A conversation without lines has no latest message, and gets no chat document either.
    const [, last] = messages.at(-1) ?? [];
    if (!last) continue;

    const { senderId, text, timestamp } = last;
    // Messages and chat go in together, keyed by their paths. The chat repeats its latest message,
    // whose text is null if it was just media. Whoever sent that message has nothing unread, and
    // the other one has the whole count: 2 for Maren Skov in the chat with kystlinjekaffe.
    documents.setAll({
      ...Object.fromEntries(messages.map(([path, message]) => [path, { ...message }])),
      [chat]: {
        id: participantIds.join('_'),
        participantIds,
        ...shownInLists(people),
        unreadCount: Object.fromEntries(participantIds.map((id) => [id, id === senderId ? 0 : unread])),
        createdAt: messages[0]?.[1].timestamp,
        updatedAt: timestamp,
        lastMessage: { text, timestamp, senderId },
      },
    });
  }
}
