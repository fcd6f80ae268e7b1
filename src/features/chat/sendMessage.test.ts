/*
 * Tests sending, repeating and discarding against the real store of chats, with only the upload
 * and the call to the back end replaced. The signed-in participant is "fan", so what goes to
 * "artist" is held under "artist_fan", the two ids in sorted order. The tests pass their own
 * message ids, as the replaced `createMessageId` makes none.
 */
import { API_ERROR_CODES, AppError } from '#/core/api/appError';
import { clearSavedSession } from '#/core/session/sessionStore';
import { settled, signIn } from '#/core/testing/session';
import { changeMessages, useChatsStore } from './chatsStore';
import { mergeMessages } from './mergeMessages';
import type { ChatMedia } from './records';
import { discardMessage, sendAgain, sendMessage } from './sendMessage';
import { sendDmMessage } from './service';
import { uploadChatMedia } from './uploadChatMedia';

jest.mock('./service', () => ({ sendDmMessage: jest.fn(), createMessageId: jest.fn() }));
jest.mock('./uploadChatMedia', () => ({ uploadChatMedia: jest.fn() }));

const send = jest.mocked(sendDmMessage);
/**
 * Reads the store anew at each call, since a change replaces the list of messages.
 */
const held = () => useChatsStore.getState().messagesByConversation.artist_fan;

beforeEach(() => {
  // After the reset, `send` returns undefined, which counts as success unless a test says
  // otherwise.
  jest.resetAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  signIn({ profileId: 'fan' });
});
afterEach(() => jest.restoreAllMocks());

test('a message that fails stays, and goes again under the same id', async () => {
  // Only the first call fails, so sending again succeeds.
  send.mockRejectedValueOnce(new Error('No connection'));
  await expect(sendMessage('artist', { text: 'Hi' }, 'm1')).rejects.toThrow('No connection');
  const [copy] = held() ?? [];
  expect(copy).toMatchObject({ text: 'Hi', outgoing: { progress: 'failed' } });

  if (copy) await sendAgain('artist_fan', copy);
  expect(send.mock.calls.map(([to, id]) => `${to} ${id}`)).toEqual(['artist m1', 'artist m1']);
  expect(held()).toMatchObject([{ outgoing: { progress: 'accepted' } }]);
  discardMessage('artist_fan', 'm1');
  // Not an empty conversation: its messages may have yet to come.
  expect(held()).toBeUndefined();
});

test('messages are stored in the order written, also when an earlier one takes long or fails', async () => {
  // Keeps the upload of "slow" open until the test ends it by calling this.
  let finishSlow = (_media: ChatMedia) => {};
  jest.mocked(uploadChatMedia).mockImplementation(async ({ url }) => {
    if (url === 'broken') throw new Error('Too large');
    return new Promise((resolve) => {
      finishSlow = resolve;
    });
  });
  const picture = (url: string) => ({ media: { type: 'image', url } }) as const;
  const sending = [
    sendMessage('artist', picture('slow'), 'm1'),
    sendMessage('artist', picture('broken'), 'm2'),
    sendMessage('artist', { text: 'Hi' }, 'm3'),
  ];
  await expect(sending[1]).rejects.toThrow('Too large');
  await settled();
  // "m2" has failed and "m3" has nothing to upload, yet "m3" still waits: its turn comes after
  // "m2", whose turn includes waiting for "m1".
  expect(send).not.toHaveBeenCalled();

  finishSlow({ type: 'image', url: 'there' });
  await Promise.allSettled(sending);
  expect(send.mock.calls.map(([, id]) => id)).toEqual(['m1', 'm3']);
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
  // It has no `outgoing`, so once it has taken the copy's place, `deliver` finds no copy left to
  // mark as failed and returns without an error.
  const stored = { id: 'm1', sender: 'user', text: 'Hi', read: false, seen: false } as const;
  fail(new AppError({ message: 'No connection', code: API_ERROR_CODES.NETWORK }));
  await settled();
  // The database is a little later than the connection's end.
  changeMessages('artist_fan', (messages) => mergeMessages(messages, [stored]));
  await sending;
  // The id is already in the thread, so this returns before anything is sent, and the count stays
  // at one.
  await sendMessage('artist_fan', { text: 'Hi' }, 'm1');
  expect(held()).toEqual([stored]);
  expect(send).toHaveBeenCalledTimes(1);
});

test('nobody writes in the name of another artist of the account', async () => {
  // The id names two participants, and neither is "fan", so no conversation can be resolved.
  await expect(sendMessage('artist_somebody', { text: 'Hi' }, 'm1')).rejects.toThrow('unavailable');
  expect(send).not.toHaveBeenCalled();
});

test('who has left is told nothing', async () => {
  // The session ends while the first message is under way, so that one is canceled in `deliver`.
  // The second finds nobody signed in and is canceled at the start.
  send.mockImplementationOnce(async () => {
    clearSavedSession();
    throw new Error('No connection');
  });
  const canceled = { code: 'CANCELED' };
  await expect(sendMessage('artist', { text: 'Hi' }, 'm1')).rejects.toMatchObject(canceled);
  await expect(sendMessage('artist', { text: 'Hi' }, 'm2')).rejects.toMatchObject(canceled);
});
