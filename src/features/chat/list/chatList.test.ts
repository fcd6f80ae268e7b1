import type { ChatConversation, ChatMessage } from '../records';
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
        me_cy: { profileId: 'cy', name: 'CY', avatar: '' },
        me_bo: { profileId: 'bo', name: 'old', avatar: '' },
        you_di: { profileId: 'di', name: 'DI', avatar: '' },
      },
    },
    'CY,ANN,BO',
  ],
])('%s', (_, change, names) => {
  expect(namesOf(change)).toBe(names);
});

test('a message on its way is the preview, and a mute ends', () => {
  const copy = { outgoing: { messageId: 'm', hasFailed: false }, createdAtMs: 200 } as ChatMessage;
  const [ann] = toChatList({
    ...known,
    conversations: [conversation('ann', { mutedBy: { me: true }, mutedUntil: { me: 1000 } })],
    messagesByConversation: { me_ann: [copy] },
  });
  expect(ann).toMatchObject({ preview: '📎 Media', updatedAt: 200, muted: false });
});

test('the search finds names and previews', () => {
  expect(searchChats(toChatList(known), ' FROM b ').map(({ name }) => name)).toEqual(['BO']);
});
