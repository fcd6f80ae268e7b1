/*
 * Checks what becomes of a draft when sending fails: it returns to the bar, stays in the thread or
 * never leaves the bar. The sending functions and the maker of ids are mocked, while the
 * composer's draft and the notices are the real stores. A test presses send, waits for settled()
 * so that the rejection is dealt with, and then reads both.
 */
import { useNotice } from '#/core/notices/noticeStore';
import { settled } from '#/core/testing/session';
import { getTranslationFunction } from '#/core/texts/translate';
import { discardMessage, putIntoBar, sendMessage } from '../sendMessage';
import { createMessageId } from '../service';
import { createComposer } from './composer';

jest.mock('../sendMessage', () => ({
  sendMessage: jest.fn(),
  discardMessage: jest.fn(),
  putIntoBar: jest.fn(),
}));
jest.mock('../service', () => ({ createMessageId: jest.fn() }));

const send = jest.mocked(sendMessage);
const notice = () => (useNotice.getState().notice as { message?: string } | null)?.message;
const sentIds = () => send.mock.calls.map(([, , id]) => id);

function open() {
  const told: string[] = [];
  const composer = createComposer({
    conversationId: 'a_b',
    t: getTranslationFunction('en', 'Chats'),
    onOutOfMessages: () => told.push('out of messages'),
  });
  const close = composer.open();
  // Sets the text alone: setState merges, so an attachment or a reply would stay.
  return { ...composer, close, told, write: (text: string) => composer.draft.setState({ text }) };
}

beforeEach(() => {
  // putIntoBar isn't reset here, and the test that reads it asks only for its last call.
  for (const mock of [send, jest.mocked(discardMessage), jest.mocked(createMessageId)]) mock.mockReset();
  let count = 0;
  jest.mocked(createMessageId).mockImplementation(() => `m${++count}`);
  // Each send fails unless a test gives another reason, and none here succeeds.
  send.mockRejectedValue(new Error('No connection'));
});

test('a failed text comes back, and goes under the same id unless it was changed', async () => {
  const { draft, send: press, write, close } = open();
  write(' Hi ');
  press();
  expect(draft.getState().text).toBe('');
  await settled();
  expect([draft.getState().text, notice()]).toEqual(['Hi', 'No connection']);
  expect(putIntoBar).toHaveBeenLastCalledWith('a_b', 'm1', true);
  // Emptying the bar wakes the draft's subscriber while the returned message is still remembered,
  // so its failed copy is discarded before the text goes out again as m1.
  press();
  expect(discardMessage).toHaveBeenCalledTimes(1);
  await settled();
  // Typing discards nothing, as the bar isn't empty. The changed text no longer matches what came
  // back, so the next press takes a new id, m2.
  write('Hi there');
  expect(discardMessage).toHaveBeenCalledTimes(1);
  press();
  expect(discardMessage).toHaveBeenCalledTimes(2);
  await settled();
  expect(sentIds()).toEqual(['m1', 'm1', 'm2']);
  // m2 has failed as well and is in the bar, so closing hands it back to the thread.
  close();
  expect(putIntoBar).toHaveBeenLastCalledWith('a_b', 'm2', false);
});

const NONE_LEFT = 'You have none left. Buy a DM bundle.';

// After the name come what happens before the failure arrives, the text then in the bar, the error
// thrown and the notice expected.
test.each<[string, (composer: ReturnType<typeof open>) => void, string, string, string]>([
  ['something else has been typed', ({ write }) => write('And'), 'And', 'No connection', 'No connection'],
  ['the thread has gone', ({ close }) => close(), '', NONE_LEFT, `Your message wasn't sent. ${NONE_LEFT}`],
  [
    'its file could not go up',
    ({ write }) => write('And'),
    'And',
    'UPLOAD_FAILED',
    "Your file couldn't be uploaded. Please try again.",
  ],
])('a failed text stays in the thread when %s', async (_, meanwhile, text, reason, told) => {
  send.mockRejectedValue(new Error(reason));
  const composer = open();
  composer.write('Hi');
  composer.send();
  // Has to run before settled(), while the send is still waiting for its answer.
  meanwhile(composer);
  await settled();
  expect(discardMessage).not.toHaveBeenCalled();
  expect(composer.draft.getState().text).toBe(text);
  expect([composer.told, notice()]).toEqual([[], told]);
});

// The bar is empty and the thread open, which would bring a text back, but audio is left out of
// that.
test('a voice note stays in the thread, and a lack of credits is told as such', async () => {
  send.mockRejectedValue(new Error(NONE_LEFT));
  const { sendVoiceNote, draft, told } = open();
  sendVoiceNote({ type: 'audio', url: 'file:///a.m4a', duration: 3 });
  await settled();
  expect(draft.getState().attachment).toBeNull();
  expect(told).toEqual(['out of messages']);
});

// The id is made before the bar is emptied, so an error there leaves the draft as it was.
test('without the database nothing is sent, and nothing is lost', () => {
  jest.mocked(createMessageId).mockImplementation(() => {
    throw new Error('Firestore not initialized');
  });
  const { write, send: press, draft } = open();
  write('Hi');
  press();
  expect([draft.getState().text, notice()]).toEqual(['Hi', 'Firestore not initialized']);
});

test('nothing, and more than 1000 characters, are not sent', () => {
  const { write, send: press, draft } = open();
  // The second text has 1001 characters with its space. The length is taken before trimming, so it
  // is refused.
  for (const text of ['  ', `${'x'.repeat(1000)} `]) {
    write(text);
    press();
    expect(draft.getState().text).toBe(text);
  }
  expect(send).not.toHaveBeenCalled();
});
