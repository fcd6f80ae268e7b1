import { signIn } from '#/core/testing/session';
import { useChatsStore } from './chatsStore';
import type { ChatMessage } from './records';
import { unsendMessage } from './service';
import { takeBackMessage } from './takeBackMessage';

jest.mock('./service', () => ({ unsendMessage: jest.fn() }));

const message = (id: number, more: Partial<ChatMessage> = {}): ChatMessage => ({
  id: String(id),
  sender: 'user',
  text: `text ${id}`,
  createdAtMs: id,
  read: true,
  seen: true,
  ...more,
});
const unsent = { text: undefined, isUnsent: true };
const onItsWay: Partial<ChatMessage> = { outgoing: { messageId: 'x', progress: 'underWay', follows: 0 } };

test.each<[string, ChatMessage[], unknown]>([
  [
    'the other one’s before it',
    [message(1, { sender: 'artist' })],
    { text: 'text 1', timestamp: 1, senderId: 'artist' },
  ],
  [
    'a picture',
    [message(1, { text: '', media: { type: 'image', url: 'x' } })],
    { text: '📎 Media', timestamp: 1, senderId: 'me' },
  ],
  [
    'the last that is left',
    [message(1), message(2, unsent)],
    { text: 'text 1', timestamp: 1, senderId: 'me' },
  ],
  ['nothing', [message(2, unsent)], null],
  [
    'nothing, if the rest is too old',
    [message(1), ...[2, 3, 4, 5, 6, 7, 8, 9, 10].map((id) => message(id, unsent))],
    null,
  ],
])('when the last message is taken back, the lists show %s', async (_, before, preview) => {
  signIn({ profileId: 'me' });
  const messages = [...before, message(20), message(21, onItsWay)];
  useChatsStore.setState({ messagesByConversation: { artist_me: messages } });
  await takeBackMessage('artist_me', '20');
  expect(unsendMessage).toHaveBeenLastCalledWith('artist_me', '20', preview);
});

test('an earlier one leaves the lists as they are', async () => {
  signIn({ profileId: 'me' });
  useChatsStore.setState({ messagesByConversation: { artist_me: [message(1), message(2)] } });
  await takeBackMessage('artist_me', '1');
  expect(unsendMessage).toHaveBeenLastCalledWith('artist_me', '1', undefined);
});
