import { useNotice } from '#/core/notices/noticeStore';
import { settled } from '#/core/testing/session';
import { discardMessage, sendMessage } from '../sendMessage';
import { createMessageId } from '../service';
import { createComposer } from './composer';

jest.mock('../sendMessage', () => ({ sendMessage: jest.fn(), discardMessage: jest.fn() }));
jest.mock('../service', () => ({ createMessageId: jest.fn() }));

const send = jest.mocked(sendMessage);
const notice = () => (useNotice.getState().notice as { message?: string } | null)?.message;
const sentIds = () => send.mock.calls.map(([, , id]) => id);

function open() {
  const told: string[] = [];
  const composer = createComposer({
    conversationId: 'a_b',
    onOutOfMessages: () => told.push('out of messages'),
    onFailure: (error) => told.push(String((error as Error).message)),
  });
  const close = composer.open();
  return { ...composer, close, told, write: (text: string) => composer.draft.setState({ text }) };
}

beforeEach(() => {
  jest.resetAllMocks();
  let count = 0;
  jest.mocked(createMessageId).mockImplementation(() => `m${++count}`);
  send.mockRejectedValue(new Error('No connection'));
});

test('a failed text comes back, and goes under the same id unless it was changed', async () => {
  const { draft, send: press, write, told } = open();
  write(' Hi ');
  press();
  expect(draft.getState().text).toBe('');
  await settled();
  expect([draft.getState().text, told]).toEqual(['Hi', ['No connection']]);
  expect(discardMessage).toHaveBeenCalledWith('a_b', 'm1');
  press();
  await settled();
  write('Hi there');
  press();
  expect(sentIds()).toEqual(['m1', 'm1', 'm2']);
});

test.each<[string, (composer: ReturnType<typeof open>) => void, string]>([
  ['something else has been typed', ({ write }) => write('And'), 'And'],
  ['the thread has gone', ({ close }) => close(), ''],
])('a failed text stays in the thread when %s', async (_, meanwhile, text) => {
  const composer = open();
  composer.write('Hi');
  composer.send();
  meanwhile(composer);
  await settled();
  expect(discardMessage).not.toHaveBeenCalled();
  expect(composer.draft.getState().text).toBe(text);
  expect([...composer.told, notice()]).toContain('No connection');
});

test('a voice note stays in the thread, and a lack of credits is told as such', async () => {
  send.mockRejectedValue(new Error('You have none left. Buy a DM bundle.'));
  const { sendVoiceNote, draft, told } = open();
  sendVoiceNote({ type: 'audio', url: 'file:///a.m4a', duration: 3 });
  await settled();
  expect(draft.getState().attachment).toBeNull();
  expect(told).toEqual(['out of messages']);
});

test('nothing, and more than 1000 characters, are not sent', () => {
  const { write, send: press, draft } = open();
  for (const text of ['  ', `${'x'.repeat(1000)} `]) {
    write(text);
    press();
    expect(draft.getState().text).toBe(text);
  }
  expect(send).not.toHaveBeenCalled();
});
