import * as SecureStore from 'expo-secure-store';
import { endLapsedSession } from '#/core/session/sessionStore';
import { settled, signIn } from '#/core/testing/session';
import { changeMessages, useChatsStore } from './chatsStore';
import type { ChatMessage } from './records';
import { showUnsentMessages } from './unsentMessages';

const message = (messageId: string, more: Partial<ChatMessage> = {}): ChatMessage => ({
  id: `local-${messageId}`,
  sender: 'user',
  text: messageId,
  read: false,
  seen: false,
  outgoing: { messageId, progress: 'underWay', follows: 0 },
  ...more,
});
const accepted = { outgoing: { messageId: 'yes', progress: 'accepted', follows: 0 } } as const;
const held = () =>
  (useChatsStore.getState().messagesByConversation.anna_bo ?? []).map(({ text, media, outgoing }) =>
    [text, media?.url, outgoing?.progress].join(' '),
  );

test('what has not gone out waits for its writer, also when another person was there meanwhile', async () => {
  signIn({ id: '1', profileId: 'anna' });
  // Before anything was read.
  changeMessages('anna_bo', () => [message('early')]);
  await showUnsentMessages();
  changeMessages('anna_bo', (messages) => [
    ...messages,
    message('yes', accepted),
    message('sound', { media: { type: 'audio', url: 'file:voice' } }),
  ]);
  endLapsedSession();
  expect(held()).toEqual([]);

  signIn({ id: '2', profileId: 'bo' });
  await showUnsentMessages();
  expect(held()).toEqual([]);
  endLapsedSession();

  signIn({ id: '1', profileId: 'anna' });
  // The thread was faster.
  changeMessages('anna_bo', () => [message('early', { id: 'early', outgoing: undefined })]);
  await showUnsentMessages();
  expect(held()).toEqual(['early  ', 'sound file:voice failed']);

  changeMessages('anna_bo', () => []);
  await settled();
  expect(await SecureStore.getItemAsync('tolvenrik.unsent-messages')).not.toContain('sound');
});
