import { createStore, type StoreApi } from 'zustand';
import { messageOf } from '#/core/api/messageOf';
import {
  AUDIO_RECORDER_FILE_EXTENSION,
  AUDIO_RECORDER_MAX_DURATION_MS,
} from '#/features/media/recording/recorderRules';
import { notifyPlaybackStarted } from '#/features/playback/audioFocus';
import { copyToCache } from '#/platform/files';
import { createSoundRecorder, requestMicrophone, type SoundRecorder } from '#/platform/soundRecorder';
import { CHAT_MEDIA_TYPES, type ChatMedia } from '../records';

const CLOCK_MS = 200;

export interface VoiceNoteState {
  phase: 'idle' | 'capturing' | 'stopped';
  durationMs: number;
  isTimeLimitReached: boolean;
  /** The recording, once it has stopped. */
  uri: string | null;
}

const IDLE: VoiceNoteState = { phase: 'idle', durationMs: 0, isTimeLimitReached: false, uri: null };

export interface VoiceNote {
  state: StoreApi<VoiceNoteState>;
  start: () => Promise<void>;
  stop: () => Promise<void>;
  send: () => Promise<void>;
  /** Whatever it is doing. Nothing is recorded any more once this was called. */
  discard: () => void;
}

/** Records one voice note after the other. One step runs at a time: a second press on "Send" sends nothing. */
export function createVoiceNote(onSend: (note: ChatMedia) => void): VoiceNote {
  const state = createStore<VoiceNoteState>(() => IDLE);
  let recorder: SoundRecorder | null = null;
  let clock: ReturnType<typeof setInterval> | undefined;
  let isBusy = false;

  const discard = () => {
    clearInterval(clock);
    recorder?.release();
    recorder = null;
    state.setState(IDLE);
  };

  const step = (failure: string, run: () => Promise<void>) => async () => {
    if (isBusy) return;
    isBusy = true;
    await run().catch((error: unknown) => {
      console.error(failure, messageOf(error));
      discard();
    });
    isBusy = false;
  };

  /** Whoever discards it meanwhile gets no recording. */
  const end = async () => {
    const current = recorder;
    if (!current || state.getState().phase !== 'capturing') return;
    clearInterval(clock);
    const { durationMs } = current.getState();
    const uri = await current.stop();
    if (recorder !== current) return;
    if (!uri) return discard();
    state.setState({
      phase: 'stopped',
      uri,
      durationMs: Math.min(durationMs, AUDIO_RECORDER_MAX_DURATION_MS),
      isTimeLimitReached: durationMs >= AUDIO_RECORDER_MAX_DURATION_MS,
    });
  };
  const stop = step('Failed to stop recording:', end);

  const tick = () => {
    const now = recorder?.getState();
    if (!now) return;
    state.setState({ durationMs: Math.min(now.durationMs, AUDIO_RECORDER_MAX_DURATION_MS) });
    if (!now.isRecording || now.durationMs >= AUDIO_RECORDER_MAX_DURATION_MS) void stop();
  };

  return {
    state,
    stop,
    discard,
    start: step('Failed to start recording:', async () => {
      const started = createSoundRecorder();
      recorder = started;
      const isAllowed = await requestMicrophone();
      if (recorder !== started) return;
      if (!isAllowed) return discard();
      notifyPlaybackStarted('recording');
      await started.start();
      // The bar went away while the microphone was being opened.
      if (recorder !== started) return started.release();
      state.setState({ ...IDLE, phase: 'capturing' });
      clock = setInterval(tick, CLOCK_MS);
    }),
    send: step('Failed to send voice message:', async () => {
      await end();
      const { uri, durationMs } = state.getState();
      if (!uri) return;
      const name = `voice-${Date.now()}.${AUDIO_RECORDER_FILE_EXTENSION}`;
      const url = await copyToCache(uri, name).catch(() => uri);
      if (!state.getState().uri) return;
      discard();
      const duration = Math.max(1, Math.round(durationMs / 1000));
      onSend({ type: CHAT_MEDIA_TYPES.AUDIO, url, duration });
    }),
  };
}
