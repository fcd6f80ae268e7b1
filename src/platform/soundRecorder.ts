import {
  AudioModule,
  RecordingPresets,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
} from 'expo-audio';
import { letOthersSound, silenceOthers } from './phoneSound';

export interface RecorderState {
  /** False also once the recorder has ended by itself. While the app is away it rests, which is no end. */
  isRecording: boolean;
  /** Of what was recorded, without the rests. */
  durationMs: number;
  /** How loud it is right now, in decibels up to 0. */
  level?: number;
}

/** Records one sound. Who makes one releases it. */
export interface SoundRecorder {
  /** Fails without a microphone. */
  start: () => Promise<void>;
  /** Answers with the file's address, or null when there is none that could be played. */
  stop: () => Promise<string | null>;
  getState: () => RecorderState;
  /** Also ends what it records. */
  release: () => void;
}

/** While nothing is recorded, too, what plays takes the sound from others: else neither music nor a call silences it. */
const setMode = (allowsRecording: boolean) =>
  setAudioModeAsync({
    allowsRecording,
    interruptionMode: 'doNotMix',
    playsInSilentMode: true,
    shouldPlayInBackground: false,
  });

/** False when the person doesn't let the app hear them. */
export async function requestMicrophone(): Promise<boolean> {
  return (await requestRecordingPermissionsAsync()).granted;
}

export function createSoundRecorder(): SoundRecorder {
  const { android, ios: _ios, web: _web, ...preset } = RecordingPresets.HIGH_QUALITY;
  // The module takes the options of its own system without a name around them.
  const options = { ...preset, ...android, numberOfChannels: 1, isMeteringEnabled: true };
  const recorder = new AudioModule.AudioRecorder(options as Partial<typeof RecordingPresets.HIGH_QUALITY>);
  let isReleased = false;
  let longestMs = 0;

  const stop = async () => {
    try {
      // Also when it only rests: else it would listen again as soon as the app is back.
      if (!recorder.getStatus().canRecord) return null;
      // Its type keeps back what Android answers: no address for a file that it couldn't finish.
      const { url } = (await recorder.stop()) as unknown as { url?: string };
      return url ?? null;
    } finally {
      letOthersSound();
      // Whatever happened: else the phone plays no sound as it should.
      await setMode(false);
    }
  };

  return {
    async start() {
      await setMode(true);
      try {
        await recorder.prepareToRecordAsync();
        silenceOthers();
        recorder.record();
      } catch (error) {
        letOthersSound();
        await setMode(false);
        throw error;
      }
    },
    stop,
    getState() {
      const { canRecord, durationMillis, metering } = recorder.getStatus();
      // Once it has ended, it doesn't know any more how long it was.
      longestMs = Math.max(longestMs, durationMillis);
      return { isRecording: canRecord, durationMs: longestMs, level: metering };
    },
    release() {
      if (isReleased) return;
      isReleased = true;
      stop()
        .catch(() => {})
        .finally(() => recorder.release());
    },
  };
}
