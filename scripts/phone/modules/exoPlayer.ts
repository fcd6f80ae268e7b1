import type { RunningApp } from '../runningApp';
import type { FocusChange } from './audioFocus';

export interface MediaItem {
  id?: string;
  url: string;
}

export type PlayerState = 'IDLE' | 'BUFFERING' | 'READY' | 'ENDED';

export interface PlayerChanges {
  state?: PlayerState;
  /** Whether something is heard or moves. */
  isPlaying?: boolean;
  wantsToPlay?: boolean;
  /** Silent for a moment, because somebody else has the sound. */
  isHeld?: boolean;
  transition?: 'PLAYLIST' | 'AUTO' | 'SEEK' | 'REPEAT';
  error?: string | null;
  isSeek?: boolean;
}

interface Options {
  /** Under which name the player asks for the sound by itself, if it has any. */
  focus?: string;
}

/** How long a file takes until it plays. */
const LOADING_MS = 60;

/**
 * The player on which all sound and video of the phone rests: a queue, a state, and whether it wants to play. It still
 * wants to at its end, so a way back sets it going. Files are really asked for, and last as long as the phone says.
 */
export class ExoPlayer {
  items: MediaItem[] = [];
  index = 0;
  state: PlayerState = 'IDLE';
  duration = 0;
  volume = 1;
  repeats = false;
  error: string | null = null;
  wantsToPlay = false;
  isHeld = false;
  #wasPlaying = false;
  #isRunning = false;
  #position = 0;
  #runsSince = 0;
  #stopWaiting = () => {};
  /** Counts the files that were asked for: only the last one's answer is heard. */
  #load = 0;

  constructor(
    private readonly app: RunningApp,
    private readonly tell: (changes: PlayerChanges) => void,
    private readonly options: Options = {},
  ) {}

  get item(): MediaItem | undefined {
    return this.items[this.index];
  }

  get isPlaying(): boolean {
    return this.state === 'READY' && this.wantsToPlay && !this.isHeld;
  }

  get position(): number {
    const run = this.#isRunning ? (performance.now() - this.#runsSince) / 1000 : 0;
    return Math.min(this.#position + run, this.duration || Number.POSITIVE_INFINITY);
  }

  set(items: MediaItem[], index = 0, seconds = 0): void {
    this.items = [...items];
    this.index = index;
    this.#stopAt(seconds);
    this.duration = 0;
    this.#load += 1;
    const state = items.length > 0 ? 'BUFFERING' : 'ENDED';
    this.#settle({ transition: 'PLAYLIST', ...(this.state !== 'IDLE' && this.#enter(state)) });
    if (this.state === 'BUFFERING') this.#fetch();
  }

  /** Changes the queue around what plays, without a break. */
  surround(previous: MediaItem[], next: MediaItem[]): void {
    const { item } = this;
    if (!item) return;
    this.items = [...previous, item, ...next];
    this.index = previous.length;
  }

  prepare(): void {
    if (this.state !== 'IDLE') return;
    const changes: PlayerChanges = this.error ? { error: null } : {};
    this.error = null;
    const hasItems = this.items.length > 0;
    this.#settle({ ...changes, ...this.#enter(hasItems ? 'BUFFERING' : 'ENDED') });
    if (hasItems) this.#fetch();
  }

  play(): void {
    if (this.options.focus && this.state !== 'IDLE' && !this.#askForSound(this.options.focus)) {
      this.#wish(false);
      return;
    }
    const wasHeld = this.isHeld;
    this.isHeld = false;
    this.#wish(true, wasHeld ? { isHeld: false } : {});
  }

  setVolume(volume: number): void {
    this.volume = volume;
    if (!this.options.focus) return;
    if (volume === 0) this.app.focus.abandon(this.options.focus);
    else if (this.wantsToPlay) this.play();
  }

  pause(): void {
    if (this.wantsToPlay) this.#wish(false);
  }

  stop(): void {
    this.#load += 1;
    this.#settle(this.#enter('IDLE'));
    if (this.options.focus) this.app.focus.abandon(this.options.focus);
  }

  seek(seconds: number, index = this.index): void {
    const changes: PlayerChanges = { isSeek: true };
    if (index !== this.index) {
      changes.transition = 'SEEK';
      this.duration = 0;
    }
    this.index = index;
    this.#stopAt(seconds);
    if (this.items.length > 0 && this.state !== 'IDLE') Object.assign(changes, this.#enter('BUFFERING'));
    this.#settle(changes);
    if (this.state === 'BUFFERING') this.#fetch();
  }

  release(): void {
    this.#stopAt(0);
    this.#load += 1;
    this.state = 'IDLE';
    this.wantsToPlay = false;
    if (this.options.focus) this.app.focus.abandon(this.options.focus);
  }

  #askForSound(name: string): boolean {
    if (this.volume === 0) return true;
    return this.app.focus.request(name, true, (change: FocusChange) => {
      if (change === 'LOSS') {
        this.isHeld = false;
        this.#wish(false);
      } else {
        this.isHeld = change === 'LOSS_TRANSIENT';
        this.#settle({ isHeld: this.isHeld });
      }
    });
  }

  #wish(wantsToPlay: boolean, changes: PlayerChanges = {}): void {
    const isNew = wantsToPlay !== this.wantsToPlay;
    this.wantsToPlay = wantsToPlay;
    this.#settle({ ...changes, ...(isNew && { wantsToPlay }) });
  }

  #enter(state: PlayerState): PlayerChanges {
    if (state === this.state) return {};
    this.state = state;
    return { state };
  }

  #stopAt(seconds: number): void {
    this.#stopWaiting();
    this.#isRunning = false;
    this.#position = seconds;
  }

  /** Lets the time run, or stops it, as the state has it now; then tells what has changed. */
  #settle(changes: PlayerChanges): void {
    const { isPlaying } = this;
    if (isPlaying && !this.#isRunning) this.#run();
    if (!isPlaying && this.#isRunning) this.#stopAt(this.position);
    if (isPlaying !== this.#wasPlaying) {
      this.#wasPlaying = isPlaying;
      changes.isPlaying = isPlaying;
    }
    if (Object.keys(changes).length > 0) this.tell(changes);
  }

  #run(): void {
    this.#isRunning = true;
    this.#runsSince = performance.now();
    this.#stopWaiting = this.app.later((this.duration - this.#position) * 1000, () => this.#finish());
  }

  #finish(): void {
    if (this.repeats) {
      this.#stopAt(0);
      this.#run();
      this.tell({ transition: 'REPEAT' });
    } else if (this.items[this.index + 1]) {
      this.index += 1;
      this.duration = 0;
      this.#stopAt(0);
      this.#settle({ transition: 'AUTO', ...this.#enter('BUFFERING') });
      this.#fetch();
    } else {
      this.#stopAt(this.duration);
      this.#settle(this.#enter('ENDED'));
    }
  }

  async #fetch(): Promise<void> {
    const { item } = this;
    this.#load += 1;
    const load = this.#load;
    const status = item && (await this.#ask(item.url));
    if (load !== this.#load || this.state !== 'BUFFERING' || !status) return;
    if (status >= 400) {
      this.error = `Response code: ${status}`;
      this.#settle({ error: this.error, ...this.#enter('IDLE') });
    } else {
      this.duration = this.app.handset.mediaSeconds;
      this.#settle(this.#enter('READY'));
    }
  }

  async #ask(url: string): Promise<number> {
    await new Promise<void>((resolve) => this.app.later(LOADING_MS, resolve));
    if (!url.startsWith('http')) return 200;
    try {
      return (await this.app.connections.send({ url, headers: { Range: 'bytes=0-99' } })).status;
    } catch {
      return 599;
    }
  }
}
