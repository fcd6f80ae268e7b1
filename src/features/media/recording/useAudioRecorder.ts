import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { useWhenCovered } from '#/core/navigation/inFront';
import { createSoundRecorder, requestMicrophone, type SoundRecorder } from '#/platform/soundRecorder';
import { createEmptyWaveform, withLevel } from './amplitudes';
import { AUDIO_RECORDER_MAX_DURATION_MS } from './recorderRules';
import { useSoundClip } from './useSoundClip';

const LOOK_EVERY_MS = 80;

const NOTHING = { phase: 'idle', elapsedMs: 0, waveform: createEmptyWaveform() } as const;

interface Take {
  phase: 'idle' | 'recording' | 'preview';
  /** Afterwards, how long the recording is. */
  elapsedMs: number;
  waveform: ReturnType<typeof createEmptyWaveform>;
}

/**
 * Records one sound and plays it. One step runs at a time, and one that has waited goes on only if the screen is still
 * there: no microphone listens behind a closed one. `onSound` is told when it starts to record or to play.
 */
export function useAudioRecorder(onSound: () => void) {
  const [take, setTake] = useState<Take>(NOTHING);
  const [uri, setUri] = useState<string | null>(null);
  const playback = useSoundClip(uri, onSound);
  const recorder = useRef<SoundRecorder | null>(null);
  const isOpen = useRef(true);
  const isBusy = useRef(false);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      recorder.current?.release();
      recorder.current = null;
    };
  }, []);

  const oneAtATime = async (step: () => Promise<void>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      await step();
    } catch (error) {
      console.warn('A sound could not be recorded', messageOf(error));
    }
    isBusy.current = false;
  };

  const start = async () => {
    if (!(await requestMicrophone()) || !isOpen.current) return;
    const made = createSoundRecorder();
    recorder.current = made;
    onSound();
    await made.start();
    if (isOpen.current) setTake({ ...NOTHING, phase: 'recording' });
    else made.release();
  };

  const finish = async () => {
    const made = recorder.current;
    if (!made) return;
    const elapsedMs = Math.min(made.getState().durationMs || take.elapsedMs, AUDIO_RECORDER_MAX_DURATION_MS);
    setTake(({ waveform }) => ({ phase: 'preview', elapsedMs, waveform }));
    const recorded = await made.stop();
    // On a busy phone it may be ended twice before this is drawn, and answers only once.
    if (isOpen.current) setUri((known) => known ?? recorded);
  };

  const look = useEffectEvent(() => {
    const { isRecording, durationMs, level } = recorder.current?.getState() ?? { durationMs: 0 };
    setTake((current) => ({
      ...current,
      elapsedMs: Math.min(durationMs, AUDIO_RECORDER_MAX_DURATION_MS),
      waveform: withLevel(current.waveform, durationMs, level),
    }));
    if (!isRecording || durationMs >= AUDIO_RECORDER_MAX_DURATION_MS) void oneAtATime(finish);
  });
  const isRecording = take.phase === 'recording';
  useWhenCovered(() => isRecording && void oneAtATime(finish));
  useEffect(() => {
    if (!isRecording) return;
    const timer = setInterval(look, LOOK_EVERY_MS);
    return () => clearInterval(timer);
  }, [isRecording]);

  return {
    ...take,
    /** Of the finished recording. */
    uri,
    playback,
    pressMain: () => {
      if (take.phase === 'preview') playback.toggle();
      else void oneAtATime(isRecording ? finish : start);
    },
  };
}
