import {
  type AudioMode,
  AudioModule,
  RecordingPresets,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
} from 'expo-audio';

export interface RecorderState {
  /** False also once the recorder has ended by itself. */
  isRecording: boolean;
  durationMs: number;
  /** How loud it is right now, in decibels up to 0. */
  level?: number;
}

/** Records one sound after the other. Who makes one releases it. */
export interface SoundRecorder {
  /** Ends by itself after so many seconds. Fails without a microphone. */
  start: (maxSeconds: number) => Promise<void>;
  /** Answers with the file's address, or null when there is none. */
  stop: () => Promise<string | null>;
  getState: () => RecorderState;
  /** Also ends what it records. */
  release: () => void;
}

const MODES = {
  RECORDING: { allowsRecording: true, interruptionMode: 'doNotMix' },
  PLAYBACK: { allowsRecording: false, interruptionMode: 'mixWithOthers' },
} satisfies Record<string, Partial<AudioMode>>;

const setMode = (mode: keyof typeof MODES) =>
  setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: false, ...MODES[mode] });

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

  const stop = async () => {
    try {
      if (recorder.isRecording) await recorder.stop();
    } finally {
      // Whatever happened: else the phone plays no sound as it should.
      await setMode('PLAYBACK');
    }
    return recorder.uri || recorder.getStatus().url;
  };

  return {
    async start(maxSeconds) {
      await setMode('RECORDING');
      try {
        await recorder.prepareToRecordAsync();
        recorder.record({ forDuration: maxSeconds });
      } catch (error) {
        await setMode('PLAYBACK');
        throw error;
      }
    },
    stop,
    getState() {
      const { isRecording, durationMillis, metering } = recorder.getStatus();
      return { isRecording, durationMs: durationMillis, level: metering };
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
