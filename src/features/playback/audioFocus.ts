/**
 * Music and video tell each other that they start, so that the other one pauses. "recording" is a voice message or the
 * like, and the microphone itself.
 */
export type PlaybackKind = 'music' | 'video' | 'recording';

type Listener = (kind: PlaybackKind) => void;

const listeners = new Set<Listener>();

export function notifyPlaybackStarted(kind: PlaybackKind): void {
  for (const listener of listeners) listener(kind);
}

export function subscribeToPlaybackStarted(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
