import { settled } from '#/core/testing/session';
import { copyToCache } from '#/platform/files';
import { createSoundRecorder, requestMicrophone } from '#/platform/soundRecorder';
import { createVoiceNote } from './voiceNote';

jest.mock('#/platform/soundRecorder');
jest.mock('#/platform/files');

const recorder = {
  start: jest.fn(),
  stop: jest.fn(),
  release: jest.fn(),
  getState: jest.fn(),
};

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(createSoundRecorder).mockReturnValue(recorder);
  jest.mocked(requestMicrophone).mockResolvedValue(true);
  jest.mocked(copyToCache).mockImplementation(async (uri) => `kept ${uri}`);
  recorder.start.mockResolvedValue(undefined);
  recorder.stop.mockResolvedValue('note');
  recorder.getState.mockReturnValue({ isRecording: true, durationMs: 300 });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('two quick presses send one note, which is at least a second long', async () => {
  const onSend = jest.fn();
  const note = createVoiceNote(onSend);
  await note.start();
  expect(note.state.getState().phase).toBe('capturing');
  await Promise.all([note.send(), note.send()]);
  expect(onSend.mock.calls).toEqual([[{ type: 'audio', url: 'kept note', duration: 1 }]]);
  expect(note.state.getState().phase).toBe('idle');
  expect(recorder.release).toHaveBeenCalled();
});

test('at the limit it stops by itself, and can still be sent', async () => {
  jest.useFakeTimers();
  const onSend = jest.fn();
  const note = createVoiceNote(onSend);
  await note.start();
  recorder.getState.mockReturnValue({ isRecording: false, durationMs: 60_080 });
  await jest.advanceTimersByTimeAsync(200);
  expect(note.state.getState()).toMatchObject({
    phase: 'stopped',
    durationMs: 60_000,
    isTimeLimitReached: true,
  });
  await note.send();
  expect(onSend).toHaveBeenCalledWith(expect.objectContaining({ duration: 60 }));
});

test('who leaves while the microphone is being asked for is not recorded', async () => {
  let allow = (_isAllowed: boolean) => {};
  jest.mocked(requestMicrophone).mockReturnValue(
    new Promise((resolve) => {
      allow = resolve;
    }),
  );
  const note = createVoiceNote(jest.fn());
  const starting = note.start();
  await settled();
  note.discard();
  allow(true);
  await starting;
  expect(recorder.start).not.toHaveBeenCalled();
  expect(recorder.release).toHaveBeenCalledTimes(1);
});

test.each([
  ['a refused microphone', () => jest.mocked(requestMicrophone).mockResolvedValue(false)],
  ['a recorder that fails', () => recorder.start.mockRejectedValue(new Error('taken'))],
])('%s leaves nothing running', async (_, prepare) => {
  prepare();
  const note = createVoiceNote(jest.fn());
  await note.start();
  expect(note.state.getState().phase).toBe('idle');
  expect(recorder.release).toHaveBeenCalled();
});
