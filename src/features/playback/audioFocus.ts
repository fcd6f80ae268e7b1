/**
 * What sounds in the app tells the others when it starts, so that they pause.
 * "recording" is a short sound, such as a competition's, and the microphone itself.
 * "message" is a voice message: several may be heard at once.
 * "unplugged" tells that headphones are gone: nobody wants the rest to be heard aloud.
 */
export type PlaybackKind = 'music' | 'video' | 'recording' | 'message' | 'unplugged';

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
