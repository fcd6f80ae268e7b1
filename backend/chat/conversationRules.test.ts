/*
 * Checks, through a signed-in client, which writes to a conversation the backend lets through and
 * which it answers with permission-denied. The first tests work on one conversation that is
 * written anew before each of them; their writes are functions of type Write, many built by the
 * change helpers, and run inside the client. The later ones begin a conversation between two other
 * people, each with a client of its own from begin. Backend and platform are started once for all
 * tests, so a conversation begun by one is still there for the next.
 */
import type { Client } from '../docstore/test/client';
import { type Platform, type Remote, startReactNative } from '../docstore/test/clients';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
let platform: Platform;
let client: Remote;
/** The conversation of Brandon, who writes below, with Kobolt Kor, and people's ids. */
let ids: { chat: string; brandon: string; kobolt: string };

const TIME = { time: '2026-12-01T12:00:00Z' };
/**
 * The case that takes message 2 back repeats this time, since the preview must then equal message
 * 1 exactly.
 */
const EARLIER = { time: '2026-12-01T11:00:00Z' };

beforeAll(async () => {
  [backend, platform] = await Promise.all([startTestBackend(), startReactNative()]);
  const emails = ['brandon@fan.test', 'kor@artist.test'];
  const sessions = await Promise.all(emails.map((email) => backend.signIn(email)));
  const [brandon = '', kobolt = ''] = sessions.map(({ user }) => user.profileId);
  // Both ids are sorted and joined, so the pair has the same path whoever comes first.
  ids = { chat: `chats/${[brandon, kobolt].sort().join('_')}`, brandon, kobolt };
  // Signed in with the first session, Brandon's: Promise.all keeps the order of the emails.
  client = await platform.open(Number(new URL(backend.documentsUrl).port), sessions[0]?.token);
});
afterAll(async () => {
  await platform.close();
  await backend.stop();
});

/** Brandon has answered Kobolt Kor. */
beforeEach(async () => {
  // These go in through the backend's control, as the rules let no participant add a message.
  const { chat, brandon, kobolt } = ids;
  const write = (path: string, data: object) => backend.control('documents', { path, data });
  const state = { read: false, seen: false, isUnsent: false, reaction: null, media: null };
  await write(`${chat}/messages/1`, { ...state, senderId: kobolt, text: 'Hello', timestamp: EARLIER });
  await write(`${chat}/messages/2`, { ...state, senderId: brandon, text: 'Oh, hi', timestamp: TIME });
  // Both counts start at 1, so that setting one to 0 is a change. A write that changes nothing
  // breaks no rule, and would not be refused below.
  await write(chat, {
    participantIds: [brandon, kobolt].sort(),
    participantNames: { [brandon]: 'Brandon', [kobolt]: 'Kobolt Kor' },
    unreadCount: { [brandon]: 1, [kobolt]: 1 },
    updatedAt: TIME,
    lastMessage: { text: 'Oh, hi', timestamp: TIME, senderId: brandon },
  });
});

type Write = (client: Client, known: typeof ids) => Promise<unknown>;

const change =
  (name: string, value: unknown): Write =>
  ({ db, doc, updateDoc }, { chat }) =>
    updateDoc(doc(db, chat), { [name]: value });
/**
 * A dotted name reaches into a map: updateDoc then replaces that one entry and leaves the others.
 */
const changeFor =
  (person: 'brandon' | 'kobolt', map: string, value: unknown): Write =>
  (client, known) =>
    change(`${map}.${known[person]}`, value)(client, known);
const changeMessage =
  (id: 1 | 2, fields: object): Write =>
  ({ db, doc, updateDoc }, { chat }) =>
    updateDoc(doc(db, `${chat}/messages/${id}`), fields);

const TAKEN_BACK = { isUnsent: true, text: null, media: null, reaction: null, replyTo: null };

// In the last case both documents change in one batch, because the new preview is held against the
// messages as the batch leaves them: without message 2, that is 'Hello' from Kobolt Kor at 11:00.
// The astronaut is several code points but a single emoji, so it passes.
test.each<[string, Write]>([
  ['marks the conversation as read', changeFor('brandon', 'unreadCount', 0)],
  ['pins it', changeFor('brandon', 'pinnedBy', true)],
  [
    'mutes it for a while',
    ({ db, doc, updateDoc }, { chat, brandon }) =>
      updateDoc(doc(db, chat), {
        [`mutedBy.${brandon}`]: true,
        [`mutedUntil.${brandon}`]: Date.now() + 1000,
      }),
  ],
  [
    'deletes it for himself',
    ({ db, doc, updateDoc, serverTimestamp }, { chat, brandon }) =>
      updateDoc(doc(db, chat), {
        [`deletedFor.${brandon}`]: true,
        [`clearedAt.${brandon}`]: serverTimestamp(),
        [`unreadCount.${brandon}`]: 0,
      }),
  ],
  ['marks a message as read', changeMessage(1, { read: true, seen: true })],
  ['reacts to a message', changeMessage(1, { reaction: '❤️' })],
  ['reacts to his own', changeMessage(2, { reaction: '👩🏽‍🚀' })],
  [
    'takes a message back, and the preview with it',
    ({ db, doc, writeBatch, Timestamp }, { chat, kobolt }) =>
      writeBatch(db)
        .update(doc(db, chat), {
          lastMessage: {
            text: 'Hello',
            timestamp: Timestamp.fromMillis(Date.parse('2026-12-01T11:00:00Z')),
            senderId: kobolt,
          },
        })
        .update(doc(db, `${chat}/messages/2`), TAKEN_BACK)
        .commit(),
  ],
])('a participant %s', async (_name, write) => {
  expect(await client.run(async (sdk) => sdk.codeOf(write(sdk, ids)))).toBe('no error');
});

test('what is taken back is gone from the answers that quote it, and from what is unread', async () => {
  const { chat, brandon, kobolt } = ids;
  const replyTo = { id: '2', parentIsMine: false, text: 'Oh, hi', media: null };
  const answer = { senderId: kobolt, text: 'You again', replyTo };
  // Kobolt Kor's answer holds its own copy of the words of message 2, which must go with the
  // original.
  await backend.control('documents', { path: `${chat}/messages/3`, data: answer });
  const left = await client.run(
    async ({ db, doc, updateDoc, getDoc }, known) => {
      await updateDoc(doc(db, `${known.chat}/messages/2`), known.takenBack);
      const [message, conversation] = await Promise.all(
        [`${known.chat}/messages/3`, known.chat].map(async (path) => (await getDoc(doc(db, path))).data()),
      );
      return { message, unreadCount: conversation?.unreadCount };
    },
    { chat, takenBack: TAKEN_BACK },
  );
  // Only the quoted text is emptied, not the answer or the id it points to. Kobolt Kor had message
  // 2 unread, so his count falls from 1 to 0, while Brandon's stays.
  expect(left).toEqual({
    message: { ...answer, replyTo: { ...replyTo, text: null } },
    unreadCount: { [brandon]: 1, [kobolt]: 0 },
  });
});

// Some rows are near misses of allowed writes: two hearts are not one emoji, isUnsent alone leaves
// the text in place, and an unread count may be set to 0 but not to 5. toString is inherited by
// every object and must not pass for a known map.
test.each<[string, Write]>([
  ["the other's count", changeFor('kobolt', 'unreadCount', 0)],
  ["the other's mute", changeFor('kobolt', 'mutedBy', true)],
  ["the other's end of a mute", changeFor('kobolt', 'mutedUntil', null)],
  ["the other's deletion", changeFor('kobolt', 'deletedFor', true)],
  ["the other's clearing", changeFor('kobolt', 'clearedAt', new Date())],
  ["the other's name", changeFor('kobolt', 'participantNames', 'Somebody')],
  ['his own name', changeFor('brandon', 'participantNames', 'Support')],
  ['messages that he has never got', changeFor('brandon', 'unreadCount', 5)],
  ['a map as a whole', change('mutedBy', 'everybody')],
  ['who takes part', change('participantIds', [])],
  ['the place in the list', change('updatedAt', new Date())],
  ['fields of his own', change('note', 'x')],
  ['one that every object has', changeFor('brandon', 'toString', 'x')],
  ['a preview that nobody wrote', change('lastMessage.text', 'I quit')],
  ['a preview away', change('lastMessage', null)],
  ["the other's words", changeMessage(1, { text: 'Changed' })],
  ['his own words', changeMessage(2, { text: 'Changed' })],
  ['words in place of a reaction', changeMessage(1, { reaction: 'Meet me at 5' })],
  ['a row of reactions', changeMessage(1, { reaction: '❤️❤️' })],
  ['a list as a reaction', changeMessage(1, { reaction: ['❤️'] })],
  ["the other's message back", changeMessage(1, TAKEN_BACK)],
  ['a message back whose words stay', changeMessage(2, { isUnsent: true })],
  ['his own message as read', changeMessage(2, { read: true })],
  ['who wrote a message', changeMessage(1, { senderId: 'somebody' })],
  [
    'a message into the conversation',
    ({ db, doc, setDoc }, { chat }) => setDoc(doc(db, `${chat}/messages/3`), {}),
  ],
  ['a message out of it', ({ db, doc, deleteDoc }, { chat }) => deleteDoc(doc(db, `${chat}/messages/2`))],
  ['the conversation away', ({ db, doc, deleteDoc }, { chat }) => deleteDoc(doc(db, chat))],
])('a participant does not write %s', async (_name, write) => {
  expect(await client.run(async (sdk) => sdk.codeOf(write(sdk, ids)))).toBe('permission-denied');
});

/** The beginning of an empty conversation, with `changed` in it, by somebody who has yet to write with the other. */
async function begin(
  email: string,
  changed: (own: string, other: string) => object = () => ({}),
  withWhom = 'rasmus@artist.test',
) {
  const [own, other] = await Promise.all([email, withWhom].map((one) => backend.signIn(one)));
  if (!own || !other) throw new Error('Two people are needed');
  const remote = await platform.open(Number(new URL(backend.documentsUrl).port), own.token);
  const [ownId, otherId] = [own.user.profileId, other.user.profileId];
  const participantIds = [ownId, otherId].sort();
  // Fields from the callback come last and replace the usual ones whole. The other's name may be
  // wrong, as it is for Freja, since only the beginner's own is compared.
  const conversation = {
    id: participantIds.join('_'),
    participantIds,
    participantNames: { [ownId]: email.split('@')[0], [otherId]: 'Rasmus Elgaard' },
    participantAvatars: { [ownId]: '', [otherId]: `${backend.url}/uploads/images/a.jpg` },
    ...changed(ownId, otherId),
  };
  return remote.run(({ db, doc, setDoc, increment, Timestamp, codeOf }, begun) => {
    const [one = '', two = ''] = begun.participantIds;
    // On a document that does not exist yet, increment(0) stores 0, the one count that a beginning
    // may have.
    const usual = {
      unreadCount: { [one]: increment(0), [two]: increment(0) },
      createdAt: Timestamp.now(),
      updatedAt: Timestamp.now(),
    };
    return codeOf(setDoc(doc(db, 'chats', begun.id), { ...usual, ...begun }, { merge: true }));
  }, conversation);
}

const BRAND = 'lydhavn@brand.test';

// Rows may stop early: begin then fills in an unchanged conversation with Rasmus. An hour ahead is
// far beyond the five minutes allowed for a wrong clock.
test.each<[string, ...Parameters<typeof begin>]>([
  ['with a fan', BRAND, () => ({}), 'freja@fan.test'],
  ["with an artist who isn't let in", BRAND, () => ({}), 'emil@artist.test'],
  ['as a fan, who pays to be read', 'brandon@fan.test'],
  ['under a false name', BRAND, (own) => ({ participantNames: { [own]: 'Support' } })],
  ['under no name', BRAND, () => ({ participantNames: {} })],
  [
    'once more, with the ids the other way round',
    BRAND,
    (own, other) => {
      // The smaller id must stand first. Otherwise one pair could have two conversations, a_b and
      // b_a.
      const participantIds = [own, other].sort().reverse();
      return { id: participantIds.join('_'), participantIds };
    },
  ],
  [
    'with a picture from elsewhere',
    BRAND,
    (own) => ({ participantAvatars: { [own]: 'https://other.test/a.png' } }),
  ],
  ['that counts as unread', BRAND, (_, other) => ({ unreadCount: { [other]: 9 } })],
  ['that begins in an hour', BRAND, () => ({ updatedAt: new Date(Date.now() + 3_600_000) })],
])('nobody begins a conversation %s', async (_name, ...beginning) => {
  expect(await begin(...beginning)).toBe('permission-denied');
});

// The same beginning with nothing changed goes through, so the refusals above come from what their
// rows change. It has to run last: the conversation stays, and beginning it again would be a
// change to an existing one.
test('a brand begins a conversation with an artist', async () => {
  expect(await begin(BRAND)).toBe('no error');
});
