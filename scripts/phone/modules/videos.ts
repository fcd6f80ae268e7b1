/*
 * Simulates expo-video's players on top of ExoPlayer. Most commands are put off through `#soon`,
 * which drops them if the player is released first; the player's changes come back through
 * `#hear`, which keeps the status and the playing flag and sends the events. All players share one
 * sound focus: `shareSound` looks at the whole set in `app.videos` and must run after every change
 * to what is playing or muted.
 */
import { SharedObject } from '../exposed';
import type { RunningApp } from '../runningApp';
import { ExoPlayer, type PlayerChanges, type PlayerState } from './exoPlayer';
import { Picture } from './pictures';

type Status = 'idle' | 'loading' | 'readyToPlay' | 'error';

interface Source {
  uri?: string;
}

const STATUS: Record<PlayerState, Status> = {
  IDLE: 'idle',
  BUFFERING: 'loading',
  READY: 'readyToPlay',
  ENDED: 'idle',
};
const FOCUS = 'videos';
/**
 * Counted up before use, so ids start at 1 and 0 is left to mean a released player.
 */
let count = 0;

/** As expo-video's VideoPlayer.kt, with its AudioFocusManager.kt: only players that are heard ask for the sound. */
export class VideoPlayer extends SharedObject {
  /** Views know their player by it. */
  readonly #id = ++count;
  readonly #player: ExoPlayer;
  #status: Status = 'idle';
  #isMuted = false;
  #isPlaying = false;
  #interval = 0;
  #stopClock = () => {};
  #bufferOptions: unknown = {};

  constructor(app: RunningApp, source?: Source | null) {
    super(app);
    this.#player = new ExoPlayer(app, (changes) => this.#hear(changes));
    app.videos.add(this);
    // Opened after the constructor has returned, so the app can add its listeners before the first
    // events.
    this.#soon(() => this.#open(source));
  }

  get __expo_shared_object_id__(): number {
    return this.isReleased ? 0 : this.#id;
  }

  play(): void {
    this.#soon(() => this.#player.play());
  }

  pause(): void {
    this.#soon(() => this.#player.pause());
  }

  replace(source: Source | null): void {
    this.#soon(() => this.#open(source));
  }

  async replaceAsync(source: Source | null): Promise<void> {
    await new Promise<void>((resolve) => this.#soon(resolve));
    this.#open(source);
  }

  replay(): void {
    this.#soon(() => this.#player.seek(0));
  }

  seekBy(seconds: number): void {
    // The target is worked out now and the seek follows a moment later: at 12 seconds, -5 leads to
    // 7.
    this.currentTime = this.#player.position + seconds;
  }

  get playing(): boolean {
    return this.#isPlaying;
  }

  get status(): Status {
    return this.#status;
  }

  get duration(): number {
    return this.#player.duration;
  }

  get muted(): boolean {
    return this.#isMuted;
  }

  set muted(isMuted: boolean) {
    this.#isMuted = isMuted;
    shareSound(this.app);
  }

  get loop(): boolean {
    return this.#player.repeats;
  }

  set loop(repeats: boolean) {
    this.#soon(() => {
      this.#player.repeats = repeats;
    });
  }

  get currentTime(): number {
    return this.#player.position;
  }

  set currentTime(seconds: number) {
    this.#soon(() => this.#player.seek(seconds));
  }

  get bufferedPosition(): number {
    return this.#player.state === 'BUFFERING' ? 0 : this.#player.duration;
  }

  get bufferOptions(): unknown {
    return this.#bufferOptions;
  }

  set bufferOptions(options: unknown) {
    this.#bufferOptions = options;
  }

  get timeUpdateEventInterval(): number {
    return this.#interval;
  }

  set timeUpdateEventInterval(seconds: number) {
    this.#interval = seconds;
    // Ends the old clock before a new one starts, or both would tell the time. An interval of 0
    // leaves it off.
    this.#stopClock();
    if (seconds > 0) this.#tellTime();
  }

  async generateThumbnailsAsync(seconds: number[], limits?: object): Promise<Picture[]> {
    // Just the presence of limits counts, not what they say: with them a frame is 90 by 180,
    // without them 1080 by 2160.
    return Promise.all(seconds.map((time) => Picture.ofVideo(this.app, time, limits ? 90 : 1080)));
  }

  protected override onRelease(): void {
    this.#stopClock();
    this.#player.release();
    this.#isPlaying = false;
    // Taken out of the set before the sound is shared, so that the focus goes back if no other
    // video is heard.
    this.app.videos.delete(this);
    shareSound(this.app);
  }

  #soon(run: () => void): void {
    this.app.later(1, () => {
      if (!this.isReleased) run();
    });
  }

  #tell(event: string, body?: object): void {
    this.#soon(() => this.emit(event, body));
  }

  #open(source?: Source | null): void {
    this.#player.set(source?.uri ? [{ url: source.uri }] : []);
    this.#player.prepare();
  }

  #tellTime(): void {
    this.#tell('timeUpdate', { currentTime: this.currentTime, bufferedPosition: this.bufferedPosition });
    // The interval is in seconds: 0.25 plans the next report in 250 ms.
    this.#stopClock = this.app.later(this.#interval * 1000, () => this.#tellTime());
  }

  #hear({ transition, error, state, isPlaying }: PlayerChanges): void {
    if (transition === 'REPEAT') this.#tell('playToEnd');
    // An ExoPlayer prepared with an empty queue ends at once, which isn't the end of a video.
    if (state === 'ENDED' && this.#player.items.length > 0) this.#tell('playToEnd');
    // A failed player goes IDLE as well; that state is passed over while the error stands, so
    // 'error' isn't replaced by 'idle'.
    if (error) this.#setStatus('error', error);
    else if (state && !(state === 'IDLE' && this.#player.error)) this.#setStatus(STATUS[state]);
    if (state === 'READY') this.#tell('sourceLoad', { duration: this.duration });
    if (isPlaying === undefined || isPlaying === this.#isPlaying) return;
    // Set before `shareSound`, which reads it through `playing`. As unchanged values have returned
    // above, the old value is the opposite of the new one.
    this.#isPlaying = isPlaying;
    shareSound(this.app);
    this.#tell('playingChange', { isPlaying, oldIsPlaying: !isPlaying });
  }

  #setStatus(status: Status, message?: string): void {
    const oldStatus = this.#status;
    this.#status = status;
    if (status !== oldStatus)
      this.#tell('statusChange', { status, oldStatus, error: message && { message } });
  }
}

function shareSound(app: RunningApp): void {
  // One video that plays with its sound on is enough; muted ones don't count.
  const isHeard = [...app.videos].some(({ playing, muted }) => playing && !muted);
  if (!isHeard) {
    app.focus.abandon(FOCUS);
    return;
  }
  app.focus.request(FOCUS, true, (change) => {
    if (change === 'GAIN') return;
    // Any loss, even a passing one, pauses the videos with sound, and a later gain doesn't start
    // them again. Muted ones play on.
    for (const video of app.videos) if (!video.muted) video.pause();
  });
}
