/*
 * Feeds lists to the two watchers and checks what they answer as news. A watcher remembers what it
 * was given, so the calls within a test build on one another and can't change places, while each
 * test makes a watcher of its own.
 */
import type { ChatConversation } from '../../chat/records';
import { notice } from '../notification.fixture';
import { watchForActivity, watchForMessages } from './news';

/**
 * The first id is the newest. One that ends in “read” makes a notification that has been read.
 */
const list = (...ids: string[]) => ids.map((id) => notice({ id, isRead: id.endsWith('read') }));

test('only what comes after a person’s first live list is news, and only while it’s unread', () => {
  const findNews = watchForActivity();
  const news = (userId: string | null, isLive: boolean, ...ids: string[]) =>
    findNews(userId, { notifications: list(...ids), isLive }).map(({ id }) => id);

  expect(news('anna', false, 'stored')).toEqual([]);
  // A stored list doesn't count as the first, so this live one does, and even what is new in it
  // stays untold.
  expect(news('anna', true, 'pushed in the night', 'stored')).toEqual([]);
  expect(news('anna', true, 'new', 'read', 'stored')).toEqual(['new']);
  expect(news('anna', true, 'new', 'stored')).toEqual([]);

  // With nobody signed in the watcher forgets whom it knew, and the first live list of the next
  // person is silent again.
  expect(news(null, false)).toEqual([]);
  expect(news('bo', true, 'older one of bo')).toEqual([]);
  expect(news('bo', true, 'new for bo', 'older one of bo')).toEqual(['new for bo']);
  // Of thirty only the first 20 are told, but all thirty are marked as seen.
  const many = Array.from({ length: 30 }, (_, index) => `one of many ${index}`);
  expect(news('bo', true, ...many)).toHaveLength(20);
  expect(news('bo', true, ...many)).toHaveLength(0);
});

/**
 * Grows with each message, so a later one is newer whatever the clock says.
 */
let sent = 0;

/** With a last message that is newer than all before. */
function conversation(id: string, text: string, more: Partial<ChatConversation> = {}): ChatConversation {
  return {
    id,
    participantIds: ['me', id],
    participantNames: {},
    participantAvatars: {},
    unreadCount: { me: 1 },
    updatedAt: 0,
    lastMessage: { text, senderId: id, timestamp: ++sent },
    mutedBy: {},
    mutedUntil: {},
    deletedFor: {},
    clearedAt: {},
    ...more,
  };
}

test('a message is news unless it’s one’s own, read, muted, or in the conversation on show', () => {
  const findNews = watchForMessages();
  const news = (conversations: ChatConversation[] | null, currentConversationId: string | null = null) =>
    findNews({ participantId: 'me', conversations, currentConversationId })?.id ?? null;

  expect(news(null)).toBeNull();
  // The first list only tells the watcher what is there already.
  expect(news([conversation('bo', 'Hello')])).toBeNull();
  const question = conversation('bo', 'Are you there?');
  expect(news([question])).toBe('bo');
  expect(news([question])).toBeNull();

  // The mark for the message before was still on its way.
  const late = conversation('bo', 'Late');
  // With a count of 0 it's neither told nor marked as seen, so it can still be told once the count
  // arrives.
  expect(news([{ ...late, unreadCount: { me: 0 } }])).toBeNull();
  expect(news([late])).toBe('bo');
  // It was taken back.
  expect(news([question])).toBeNull();

  const muted = conversation('bo', 'Muted');
  expect(news([{ ...muted, mutedBy: { me: true } }])).toBeNull();
  // It was marked as seen while muted, so the end of the muting doesn't bring it back.
  expect(news([muted])).toBeNull();
  expect(news([conversation('bo', 'Read', { unreadCount: { me: 0 } })])).toBeNull();
  // The unread count is still 1 here, so only the sender keeps it from being news.
  expect(
    news([conversation('bo', 'Own', { lastMessage: { text: 'Yes', senderId: 'me', timestamp: ++sent } })]),
  ).toBeNull();
  const onShow = conversation('bo', 'On show');
  expect(news([onShow], 'bo')).toBeNull();
  // Likewise seen while on show: leaving the conversation doesn't make it news.
  expect(news([onShow])).toBeNull();
});

// An empty list has come, unlike null, so it counts as the first and the next message is news.
test('the first message that somebody ever gets is news too', () => {
  const findNews = watchForMessages();
  const state = { participantId: 'me', currentConversationId: null };
  expect(findNews({ ...state, conversations: [] })).toBeNull();
  expect(findNews({ ...state, conversations: [conversation('bo', 'Hello')] })?.id).toBe('bo');
});
