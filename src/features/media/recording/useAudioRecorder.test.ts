/*
 * Checks that ending a recording twice keeps its uri, using a mocked recorder that hands the file
 * out only at the first stop.
 */
import { act, renderHook } from '@testing-library/react-native';
import { settled } from '#/core/testing/session';
import { createSoundRecorder, requestMicrophone } from '#/platform/soundRecorder';
import { useAudioRecorder } from './useAudioRecorder';

jest.mock('#/platform/soundRecorder');

test('a recording stays, though it is ended again before a busy phone has drawn that it has ended', async () => {
  jest.mocked(requestMicrophone).mockResolvedValue(true);
  jest.mocked(createSoundRecorder).mockReturnValue({
    start: async () => {},
    stop: jest.fn().mockResolvedValue(null).mockResolvedValueOnce('recording'),
    getState: () => ({ isRecording: true, durationMs: 300 }),
    release: () => {},
  });
  const { result } = renderHook(() => useAudioRecorder(() => {}));
  await act(async () => result.current.pressMain());
  // Held from the render that was still recording, so both presses below run `finish`. The second
  // stop answers null, which must not replace the known uri.
  const { pressMain } = result.current;
  await act(async () => {
    pressMain();
    await settled();
    pressMain();
    await settled();
  });
  expect(result.current).toMatchObject({ phase: 'preview', uri: 'recording' });
});
