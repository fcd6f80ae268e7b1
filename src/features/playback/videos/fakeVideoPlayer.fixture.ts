import type { VideoPlayer } from '#/platform/videoPlayer';

type Listener = (event: object) => void;

/** A player that does what the test says. It plays whatever it holds, ten seconds long, unless that is broken. */
export class FakeVideoPlayer {
  playing = false;
  muted = false;
  loop = false;
  duration = 10;
  bufferedPosition = 0;
  status = 'idle';
  bufferOptions = {};
  timeUpdateEventInterval = 0;
  url: string | undefined;
  isReleased = false;
  /** How often something was loaded into it. */
  loads = 0;
  #isWanted = false;
  #currentTime = 0;
  readonly #listeners = new Map<string, Set<Listener>>();

  static readonly broken = new Set<string>();
  /** These are loaded and never begin to play. */
  static readonly stuck = new Set<string>();

  get currentTime() {
    return this.#currentTime;
  }
  /** As on a phone: after its end a video still wants to play, and does as soon as there is something left of it. */
  set currentTime(seconds) {
    this.#currentTime = seconds;
    if (this.#isWanted) this.play();
  }

  addListener(name: string, listener: Listener) {
    const listeners = this.#listeners.get(name) ?? new Set();
    this.#listeners.set(name, listeners.add(listener));
    return { remove: () => listeners.delete(listener) };
  }

  emit(name: string, event: object = {}) {
    for (const listener of this.#listeners.get(name) ?? []) listener(event);
  }

  async replaceAsync(source: { uri: string } | null) {
    this.pause();
    await null;
    this.url = source?.uri;
    this.loads += source ? 1 : 0;
    this.status = source ? 'readyToPlay' : 'idle';
    if (!source) return;
    if (FakeVideoPlayer.broken.has(source.uri)) this.status = 'error';
    if (FakeVideoPlayer.stuck.has(source.uri)) this.status = 'loading';
    if (this.#isWanted) this.play();
  }

  play() {
    this.#isWanted = true;
    if (this.status === 'readyToPlay') this.#setPlaying(true);
  }

  pause() {
    this.#isWanted = false;
    this.#setPlaying(false);
  }

  release() {
    this.isReleased = true;
  }

  /** Plays up to a second of the video. */
  reach(seconds: number) {
    this.#currentTime = seconds;
    this.emit('timeUpdate', { currentTime: seconds, bufferedPosition: this.bufferedPosition });
    if (seconds < this.duration) return;
    this.#setPlaying(false);
    this.emit('playToEnd');
  }

  #setPlaying(isPlaying: boolean) {
    if (this.playing === isPlaying) return;
    this.playing = isPlaying;
    this.emit('playingChange', { isPlaying });
  }
}

/** Makes players, and keeps those that it made. */
export function fakePlayers() {
  FakeVideoPlayer.broken.clear();
  FakeVideoPlayer.stuck.clear();
  const players: FakeVideoPlayer[] = [];
  const createPlayer = () => {
    const player = new FakeVideoPlayer();
    players.push(player);
    return player as unknown as VideoPlayer;
  };
  return { players, createPlayer };
}
