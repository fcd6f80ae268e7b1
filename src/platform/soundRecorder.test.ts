/*
 * Runs the recorder against a hand-made native one, whose status and answer the tests set from
 * outside. What counts is what the recorder leaves behind: the length it kept, the address it
 * answers with and the sound mode it set last.
 */
import { AudioModule, setAudioModeAsync } from 'expo-audio';
import { letOthersSound, silenceOthers } from './phoneSound';
import { createSoundRecorder } from './soundRecorder';

jest.mock('./phoneSound');

/** As the phone's package has it. Once it has ended, it knows nothing of how long it was. */
let status = { canRecord: false, durationMillis: 0 };
let answer: { url?: string } = {};
const native = {
  prepareToRecordAsync: async () => {},
  record: () => {
    status = { canRecord: true, durationMillis: 0 };
  },
  stop: async () => {
    // The length falls back to 0 here, so a recorder that only passed the status on would fail the
    // first test.
    status = { canRecord: false, durationMillis: 0 };
    return answer;
  },
  getStatus: () => status,
  release: () => {},
};

beforeEach(() => {
  jest.clearAllMocks();
  // `new` on a mock that returns an object gives that object: the recorder made in a test is
  // `native`.
  Object.assign(AudioModule, { AudioRecorder: jest.fn(() => native) });
});

test('a recording that rests while the app is away is ended all the same, and keeps its length', async () => {
  const recorder = createSoundRecorder();
  await recorder.start();
  expect(silenceOthers).toHaveBeenCalled();
  status = { canRecord: true, durationMillis: 2300 };
  // This call also saves the length: the recorder remembers the longest one it has seen when
  // asked.
  expect(recorder.getState()).toMatchObject({ isRecording: true, durationMs: 2300 });

  answer = { url: 'file:///note.m4a' };
  await expect(recorder.stop()).resolves.toBe('file:///note.m4a');
  expect(recorder.getState()).toMatchObject({ isRecording: false, durationMs: 2300 });
  expect(letOthersSound).toHaveBeenCalled();
  expect(setAudioModeAsync).toHaveBeenLastCalledWith(expect.objectContaining({ allowsRecording: false }));
});

test('a file that the phone couldn’t finish is none', async () => {
  const recorder = createSoundRecorder();
  await recorder.start();
  answer = {};
  await expect(recorder.stop()).resolves.toBeNull();
});
