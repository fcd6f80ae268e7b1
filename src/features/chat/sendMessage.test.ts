import { clearSavedSession } from '#/core/session/sessionStore';
import { settled, signIn } from '#/core/testing/session';
import { changeMessages, useChatsStore } from './chatsStore';
import { mergeMessages } from './mergeMessages';
import { discardMessage, sendAgain, sendMessage } from './sendMessage';
import { sendDmMessage } from './service';

jest.mock('./service', () => ({ sendDmMessage: jest.fn(), createMessageId: jest.fn() }));

const send = jest.mocked(sendDmMessage);
const held = () => useChatsStore.getState().messagesByConversation.artist_fan ?? [];

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  signIn({ profileId: 'fan' });
});
afterEach(() => jest.restoreAllMocks());

test('a message that fails stays, and goes again under the same id', async () => {
  send.mockRejectedValueOnce(new Error('No connection'));
  await expect(sendMessage('artist', { text: 'Hi' }, 'm1')).rejects.toThrow('No connection');
  const [copy] = held();
  expect(copy).toMatchObject({ text: 'Hi', outgoing: { hasFailed: true } });

  if (copy) await sendAgain('artist_fan', copy);
  expect(send.mock.calls.map(([to, id]) => `${to} ${id}`)).toEqual(['artist m1', 'artist m1']);
  expect(held()).toMatchObject([{ outgoing: { hasFailed: false } }]);
  discardMessage('artist_fan', 'm1');
  expect(held()).toEqual([]);
});

test('a message whose answer got lost has not failed', async () => {
  let fail = (_error: Error) => {};
  send.mockReturnValue(
    new Promise((_, reject) => {
      fail = reject;
    }),
  );
  const sending = sendMessage('artist_fan', { text: 'Hi' }, 'm1');
  await settled();
  const stored = { id: 'm1', sender: 'user', text: 'Hi', read: false, seen: false } as const;
  changeMessages('artist_fan', (messages) => mergeMessages(messages, [stored]));
  fail(new Error('Timeout'));
  await sending;
  await sendMessage('artist_fan', { text: 'Hi' }, 'm1');
  expect(held()).toEqual([stored]);
  expect(send).toHaveBeenCalledTimes(1);
});

test('nobody writes in the name of another artist of the account', async () => {
  await expect(sendMessage('artist_somebody', { text: 'Hi' }, 'm1')).rejects.toThrow('unavailable');
  expect(send).not.toHaveBeenCalled();
});

test('who has left is told nothing', async () => {
  send.mockImplementationOnce(async () => {
    clearSavedSession();
    throw new Error('No connection');
  });
  const canceled = { code: 'CANCELED' };
  await expect(sendMessage('artist', { text: 'Hi' }, 'm1')).rejects.toMatchObject(canceled);
  await expect(sendMessage('artist', { text: 'Hi' }, 'm2')).rejects.toMatchObject(canceled);
});
