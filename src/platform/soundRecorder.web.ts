/*
 * Records the microphone with the browser's MediaRecorder and answers with a blob address. `start`
 * opens a stream and hands it to `record`, which sets up the recorder and a level meter. The
 * recorder's stop event then does the rest: it fixes the length, lets go of the microphone and
 * settles `ended`, which `stop` waits for. An ended recording stays until the next start, so its
 * length can still be asked for.
 */
import type { SoundRecorder } from './soundRecorder';

/** The first that the browser knows. Phones play both. */
const TYPES = ['audio/mp4', 'audio/webm'];

const askForMicrophone = () => navigator.mediaDevices.getUserMedia({ audio: true });

function release(stream: MediaStream): void {
  for (const track of stream.getTracks()) track.stop();
}

export async function requestMicrophone(): Promise<boolean> {
  try {
    // Opened only to have the browser ask; tracks left running would keep the microphone in use.
    release(await askForMicrophone());
    return true;
  } catch {
    return false;
  }
}

interface Recording {
  recorder: MediaRecorder;
  begun: number;
  durationMs: number;
  getLevel: () => number;
  /** The file's address. */
  ended: Promise<string | null>;
}

export function createSoundRecorder(): SoundRecorder {
  let recording: Recording | null = null;
  const isRunning = () => recording?.recorder.state === 'recording';
  const end = () => {
    if (isRunning()) recording?.recorder.stop();
  };

  return {
    async start() {
      const stream = await askForMicrophone();
      try {
        recording = record(stream);
      } catch (error) {
        // Without a running recorder, no stop event would come to let go of the microphone.
        release(stream);
        throw error;
      }
    },
    async stop() {
      end();
      return (await recording?.ended) ?? null;
    },
    getState: () => ({
      isRecording: isRunning(),
      durationMs: recording ? recording.durationMs || Date.now() - recording.begun : 0,
      level: isRunning() ? recording?.getLevel() : undefined,
    }),
    release: end,
  };
}

function record(stream: MediaStream): Recording {
  const recorder = new MediaRecorder(stream, {
    mimeType: TYPES.find((type) => MediaRecorder.isTypeSupported(type)),
    audioBitsPerSecond: 128_000,
  });
  const sound = new AudioContext();
  const analyser = sound.createAnalyser();
  sound.createMediaStreamSource(stream).connect(analyser);
  const samples = new Float32Array(analyser.fftSize);

  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  // `durationMs` stays 0 while it runs, which makes `getState` count from `begun` instead.
  const recording: Recording = {
    recorder,
    begun: Date.now(),
    durationMs: 0,
    getLevel() {
      analyser.getFloatTimeDomainData(samples);
      const loudness = Math.sqrt(samples.reduce((sum, sample) => sum + sample ** 2, 0) / samples.length);
      // A loudness of 1 gives 0 decibels and 0.1 gives -20. Silence would give minus infinity, so
      // 1e-8 stands in and gives -160.
      return 20 * Math.log10(loudness || 1e-8);
    },
    ended: new Promise((resolve) => {
      recorder.onstop = () => {
        recording.durationMs = Date.now() - recording.begun;
        release(stream);
        void sound.close();
        const file = new Blob(parts, { type: recorder.mimeType });
        resolve(file.size > 0 ? URL.createObjectURL(file) : null);
      };
    }),
  };
  recorder.start();
  return recording;
}
