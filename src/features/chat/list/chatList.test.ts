/*
 * Checks how toChatList turns stored conversations, unlocked chats and the phone's own copies of
 * messages into rows, and how searchChats filters them. The cases start from one shared input and
 * replace only the fields they are about. Times are small numbers, so that it is easy to see which
 * side of a comparison is newer.
 */
import type { ChatConversation, ChatMessage, OutgoingState } from '../records';
import { searchChats, toChatList } from './chatList';

const conversation = (other: string, more: Partial<ChatConversation> = {}): ChatConversation => ({
  id: `me_${other}`,
  participantIds: ['me', other],
  participantNames: { me: 'Me', [other]: other.toUpperCase() },
  participantAvatars: {},
  unreadCount: { me: 2, [other]: 5 },
  updatedAt: 100,
  lastMessage: { text: `from ${other}`, senderId: other, timestamp: 100 },
  mutedBy: {},
  mutedUntil: {},
  deletedFor: {},
  clearedAt: {},
  ...more,
});

/**
 * The viewer is "me" in two conversations with equal times, so a changed order in a test comes
 * from the change under test. Tests spread this object and don't alter it.
 */
const known = {
  participantId: 'me',
  conversations: [conversation('ann'), conversation('bo')],
  messagesByConversation: {},
  unlockedChats: {},
  pinnedConversationIds: {},
  now: 1000,
};

const namesOf = (change: Partial<typeof known>) =>
  toChatList({ ...known, ...change })
    .map(({ name }) => name)
    .join();

test('a row shows the other one, the last message and the own count', () => {
  expect(toChatList(known)[0]).toMatchObject({
    profileId: 'ann',
    name: 'ANN',
    preview: 'from ann',
    updatedAt: 100,
    unreadCount: 2,
    muted: false,
  });
});

// A deleted chat is judged by its last message, of 100. Cleared at 100, that message isn't newer
// and the row is gone; cleared at 99, it is newer and the row is back. In the last case me_bo
// already has a conversation, so its unlocked entry with the name "old" is ignored, and you_di
// doesn't include the viewer.
test.each<[string, Partial<typeof known>, string]>([
  ['a pinned one stands first', { pinnedConversationIds: { me_bo: true } }, 'BO,ANN'],
  [
    'a deleted one is gone',
    { conversations: [conversation('ann', { deletedFor: { me: true }, clearedAt: { me: 100 } })] },
    '',
  ],
  [
    'until something new comes',
    { conversations: [conversation('ann', { deletedFor: { me: true }, clearedAt: { me: 99 } })] },
    'ANN',
  ],
  ['others’ conversations are nobody’s', { participantId: 'you' }, ''],
  [
    'an unlocked one stands first until it is there',
    {
      unlockedChats: {
        me_cy: { profileId: 'cy', name: 'CY', avatar: '', updatedAt: 1 },
        me_bo: { profileId: 'bo', name: 'old', avatar: '', updatedAt: 1 },
        you_di: { profileId: 'di', name: 'DI', avatar: '', updatedAt: 1 },
      },
    },
    'CY,ANN,BO',
  ],
])('%s', (_, change, names) => {
  expect(namesOf(change)).toBe(names);
});

/**
 * With follows at 100 a copy ties with the server's last message and still counts as the newest;
 * with 99 it falls behind. The creation times 1 and 900 point the other way, which proves that the
 * phone's clock has no say.
 */
const copy = (progress: OutgoingState['progress'], follows: number, createdAtMs: number) =>
  ({ text: 'own', outgoing: { messageId: 'm', progress, follows }, createdAtMs }) as ChatMessage;

// The last message on the server is of 100, by its own clock.
test.each<[string, ChatMessage, string, boolean]>([
  ['one on its way, by a slow phone', copy('underWay', 100, 1), 'own', false],
  ['one that has been accepted, until it comes back', copy('accepted', 100, 1), 'own', false],
  ['not one after which others have come, by a fast phone', copy('accepted', 99, 900), 'from ann', false],
  ['one that has failed', copy('failed', 100, 1), 'own', true],
  ['not a failed one after which others have come', copy('failed', 99, 900), 'from ann', false],
])('of what only this phone knows, the preview is %s', (_, message, preview, isNotSent) => {
  const [ann] = toChatList({ ...known, messagesByConversation: { me_ann: [message] } });
  expect(ann).toMatchObject({ preview, isNotSent });
});

// Neither cy_me nor di_me has a conversation. The first takes its name from the unlocked entry;
// the second has only its id to go by, so the name stays empty. The row for di_you is left out, as
// the viewer isn't part of that id.
test('a first message that was not sent has a row, known or not to whom', () => {
  const message = copy('failed', 0, 5);
  const chats = toChatList({
    ...known,
    messagesByConversation: { cy_me: [message], di_me: [message], di_you: [message] },
    unlockedChats: { cy_me: { profileId: 'cy', name: 'CY', avatar: '', updatedAt: 1 } },
  });
  expect(chats.filter(({ isNotSent }) => isNotSent)).toMatchObject([
    { profileId: 'cy', name: 'CY', preview: 'own' },
    { profileId: 'di', name: '' },
  ]);
});

// The end itself no longer counts as muted: with an end of 1000, the chat is muted at 999 and not
// at 1000.
test('a mute ends', () => {
  const muted = { mutedBy: { me: true }, mutedUntil: { me: 1000 } };
  const isMuted = (now: number) =>
    toChatList({ ...known, conversations: [conversation('ann', muted)], now })[0]?.muted;
  expect([isMuted(999), isMuted(1000)]).toEqual([true, false]);
});

test('the search finds names and previews', () => {
  expect(searchChats(toChatList(known), ' FROM b ').map(({ name }) => name)).toEqual(['BO']);
});
