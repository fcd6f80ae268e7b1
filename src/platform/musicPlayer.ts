import { requireNativeModule } from 'expo';
import { AppRegistry } from 'react-native';

export interface PlayerTrack {
  id: string;
  url: string;
  title: string;
  artist: string;
  /** The address of a square picture. */
  artwork: string;
  isHls: boolean;
}

export interface MusicPlayerEvents {
  /** Another track is the current one: `getTrackId` says which. */
  trackChanged: () => void;
  stateChanged: (state: { isPlaying: boolean; isBuffering: boolean }) => void;
  /** The last track has played to its end. */
  queueEnded: (event: { trackId: string | null }) => void;
  /** Four times a second while music plays, and after a seek. In seconds. */
  progress: (progress: { position: number; duration: number; buffered: number }) => void;
  /** Told after the state that it has led to. Not of a song that is paused: the next `play` tries again. */
  failed: (event: { trackId: string | null; message: string }) => void;
}

/**
 * Plays a queue of tracks, also behind other apps. The system's own controls work it too, so anything can change at any
 * time: events tell.
 */
export interface MusicPlayer {
  setUp: () => Promise<void>;
  /** Replaces the queue and plays the track at `index`. */
  load: (tracks: PlayerTrack[], index: number, seconds: number) => Promise<void>;
  /** Changes what lies around the current track without a break in its sound. False if another one is current. */
  surround: (trackId: string, previous: PlayerTrack[], next: PlayerTrack[]) => Promise<boolean>;
  /** Falls silent and empties the queue. */
  clear: () => Promise<void>;
  /** From the start again if the queue has ended. */
  play: () => Promise<void>;
  pause: () => Promise<void>;
  /** Plays the next or the previous track. False where the queue ends. */
  skip: (isForwards: boolean) => Promise<boolean>;
  seekTo: (seconds: number) => Promise<void>;
  getTrackId: () => Promise<string | null>;
  /** From 0 to 1. */
  setVolume: (volume: number) => Promise<void>;
  repeatTrack: (isOn: boolean) => Promise<void>;
}

type NativeMusicPlayer = MusicPlayer & {
  addListener: (event: string, listener: MusicPlayerEvents[keyof MusicPlayerEvents]) => void;
};

/** The phone has one player. Its media session answers the lock screen, the notification and headsets by itself. */
export function getMusicPlayer(events: MusicPlayerEvents): MusicPlayer {
  const player = requireNativeModule<NativeMusicPlayer>('MusicPlayer');
  for (const [event, listener] of Object.entries(events)) player.addListener(event, listener);
  // The module starts and ends this task: without one, React Native runs no timers behind other apps.
  AppRegistry.registerHeadlessTask('MusicPlayback', () => () => new Promise(() => {}));
  return player;
}
