/*
 * Checks the rules of `sendMessage` and `getDmAccess` by calling them directly, without a server
 * or a signed-in session. `rulesFor` builds a seeded database and documents for one account and
 * returns short functions that take seed names instead of ids. What is sent through `send` changes
 * that database and those documents, and the other functions read the same ones. So within a test
 * the order of the calls matters, while each call of `rulesFor` begins anew.
 */
import type { RequestContext } from '../graphql/context';
import type { DmMessageInput } from '../graphql/resolvers.generated';
import { ObjectStore } from '../media/objectStore';
import { profileId } from '../seed/accounts';
import { seedDocuments, seededDatabase } from '../seed/seed';
import { emptyDocuments } from '../testDocuments';
import { chatQueries } from './resolvers';
import { sendMessage } from './sendMessage';

const objects = new ObjectStore(Buffer.from('key'));
const PHOTO = 'uploads/images/photos/lighthouse.jpg';

/** The rules by themselves, with a look at the documents. */
function rulesFor(email: string, sessionProfile?: string) {
  // Made anew for each call: a credit that one test spends is there again in the next.
  const database = seededDatabase();
  const documents = emptyDocuments();
  seedDocuments(documents, database);
  const viewer = database.users.find((user) => user.email === email);
  const sessionProfileId = sessionProfile && profileId(sessionProfile);
  // The cast accepts a context with just these fields. If the code under test begins to read
  // another one, it gets undefined here until it is added.
  const context = {
    database,
    documents,
    objects,
    origin: 'http://here',
    viewer,
    sessionProfileId,
  } as RequestContext;
  // Built like the path in `sendMessage`: the ids are sorted, so it doesn't matter who is named
  // first. If the one changes, the other must too.
  const chatOf = (one: string, other: string) =>
    `chats/${[profileId(one), profileId(other)].sort().join('_')}`;
  return {
    send: (to: string, id: string, input: DmMessageInput) => sendMessage(context, profileId(to), id, input),
    access: (artist: string) => chatQueries.getDmAccess({}, { artistProfileId: profileId(artist) }, context),
    chat: (one: string, other: string) => documents.get(chatOf(one, other)),
    messages: (one: string, other: string) => documents.query(`${chatOf(one, other)}/messages`),
  };
}

test('a message is stored and paid for once, however often it comes', () => {
  const { send, access, messages, chat } = rulesFor('freja@fan.test');
  const before = messages('frejalund', 'marenskov').length;
  // The seed leaves Freja one credit here. The first call spends it and answers 0; the second
  // finds the stored message and answers 0 again instead of refusing.
  expect([send('marenskov', 'a', { text: ' Hej ' }), send('marenskov', 'a', { text: 'Hej' })]).toEqual([
    0, 0,
  ]);
  // Another id is another message, and now the empty credits count.
  expect(() => send('marenskov', 'b', { text: 'Og' })).toThrow('Buy a DM bundle');

  expect(messages('frejalund', 'marenskov').length).toBe(before + 1);
  expect(access('marenskov')).toMatchObject({ canSend: false, hasPurchased: true, remainingCredits: 0 });
  expect(chat('frejalund', 'marenskov')).toMatchObject({
    unreadCount: { [profileId('frejalund')]: 0, [profileId('marenskov')]: 1 },
    lastMessage: { text: 'Hej', senderId: profileId('frejalund') },
  });
});

test('the first message makes the conversation, in the name of the artist that the app is used as', () => {
  const { send, chat, messages } = rulesFor('rasmus@artist.test', 'stormelg');
  // Null, not a number: the writer isn't a fan and has no credits to count. The address is sent in
  // full, but only its key is expected in the store below.
  expect(send('brandon', 'first', { media: { type: 'image', url: `http://here/${PHOTO}` } })).toBeNull();
  // The chat belongs to the profile that the session uses, so none may appear under the account's
  // other one.
  expect(chat('rasmuselgaard', 'brandon')).toBeNull();
  expect(chat('stormelg', 'brandon')).toMatchObject({
    participantNames: { [profileId('stormelg')]: 'Stormelg' },
    unreadCount: { [profileId('brandon')]: 1 },
    lastMessage: { text: null },
  });
  expect(messages('stormelg', 'brandon')[0]?.data).toMatchObject({
    media: { url: PHOTO },
    isUnsent: false,
    read: false,
    seen: false,
  });
  // A session that names a profile of another account is refused before anything is written.
  expect(() => rulesFor('brandon@fan.test', 'marenskov').send('junobrask', 'a', { text: 'x' })).toThrow(
    'belongs to somebody else',
  );
});

// Name of the case, recipient, input, and a part of the refusal. The text is one character over
// the limit of 1000, and the blank one is empty once it is trimmed.
test.each<[string, string, DmMessageInput, string]>([
  ['more than 1000 characters', 'marenskov', { text: 'x'.repeat(1001) }, '1000 characters'],
  ['nothing', 'marenskov', { text: ' ' }, 'needs a text'],
  ['a file from elsewhere', 'marenskov', { media: { type: 'image', url: 'http://x/a.jpg' } }, 'in our store'],
  [
    'a song that only subscribers may hear',
    'marenskov',
    { media: { type: 'audio', url: 'media/songs/ebb.m4a' } },
    'in our store',
  ],
  ['an answer to nothing', 'marenskov', { text: 'x', replyToId: 'elsewhere' }, 'is gone'],
  ['to himself', 'brandon', { text: 'x' }, 'to yourself'],
  ['to a fan', 'frejalund', { text: 'x' }, 'only write to artists'],
  ['without credits', 'junobrask', { text: 'x' }, 'Buy a DM bundle'],
])('a fan does not send %s', (_, to, input, message) => {
  const { send, chat } = rulesFor('brandon@fan.test');
  const before = chat('brandon', 'marenskov');
  // The refusal must come before the documents are set, so the conversation is compared as a whole
  // afterwards.
  expect(() => send(to, 'new', input)).toThrow(message);
  expect(chat('brandon', 'marenskov')).toEqual(before);
});

test('who is no artist has no messages to sell, and artists pay nobody', () => {
  const { access } = rulesFor('kor@artist.test');
  expect(access('marenskov')).toMatchObject({ canSend: true, hasPurchased: false });
  // The anchors ask for the whole sentence: a longer message that merely contains it would fail.
  expect(() => access('brandon')).toThrow(/^Invalid artist$/);
});
