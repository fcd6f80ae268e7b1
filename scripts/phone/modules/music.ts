/*
 * Plays the part of the phone's music service for the app's JavaScript. Calls arrive through
 * `answers`, are refused until `setUp` has run, and act on one ExoPlayer a moment later; what
 * changes in the player comes back through `#hear` and goes out as 'MusicPlayer' events. The lock
 * screen's buttons act on that same player directly, without the check. While something plays, a
 * chain of timers reports the progress, and `#stopProgress` holds the call that ends it.
 */
import type { Answers } from '../exposed';
import type { RunningApp } from '../runningApp';
import { ExoPlayer, type MediaItem, type PlayerChanges } from './exoPlayer';

interface Track extends MediaItem {
  id: string;
  title: string;
}

const PROGRESS_MS = 250;

/** The music service, as our MusicPlayerModule.kt and MusicService.kt have it, with the order of its events. */
export class Music {
  readonly player: ExoPlayer;
  #isSetUp = false;
  #stopProgress = () => {};

  constructor(private readonly app: RunningApp) {
    this.player = new ExoPlayer(app, (changes) => this.#hear(changes), { focus: 'music' });
  }

  /** The title of what is heard, or null. */
  get playing(): string | null {
    return this.player.isPlaying ? ((this.player.item as Track).title ?? null) : null;
  }

  /** On the lock screen, in the notification or on a headset: the buttons work without the app's JavaScript. */
  readonly lockScreen = {
    play: () => {
      const { player } = this;
      if (player.state === 'ENDED') player.seek(0);
      // An idle ExoPlayer, as after a stop or an error, would just note the wish to play, so it is
      // prepared first.
      player.prepare();
      player.play();
    },
    pause: () => this.player.pause(),
    next: () => this.#skip(1),
    previous: () => {
      // At 5 seconds the song starts again; at 2 seconds it goes to the one before or, on the
      // first song, where `#skip` gives false, back to 0.
      if (this.player.position > 3 || !this.#skip(-1)) this.player.seek(0);
    },
  };

  /** The app is swiped away. Its process may live on. */
  end(): void {
    this.player.stop();
    this.player.set([]);
  }

  readonly answers: Answers = {
    setUp: async () => {
      this.#isSetUp = true;
    },
    ...this.#whenSetUp({
      load: (tracks: Track[], index: number, seconds: number) => {
        this.player.set(tracks, index, seconds);
        this.player.prepare();
        this.player.play();
      },
      surround: (trackId: string, previous: Track[], next: Track[]) => {
        // This runs a moment after the app's call, so the song may have changed by now; false says
        // that nothing was done.
        const isCurrent = this.player.item?.id === trackId;
        if (isCurrent) this.player.surround(previous, next);
        return isCurrent;
      },
      clear: () => {
        this.player.pause();
        this.player.stop();
        this.player.set([]);
      },
      play: () => this.lockScreen.play(),
      pause: () => this.player.pause(),
      skip: (isForwards: boolean) => {
        const canSkip = this.#skip(isForwards ? 1 : -1);
        if (canSkip) {
          this.player.prepare();
          this.player.play();
        }
        return canSkip;
      },
      seekTo: (seconds: number) => this.player.seek(seconds),
      getTrackId: () => this.player.item?.id ?? null,
      setVolume: (volume: number) => this.player.setVolume(volume),
      repeatTrack: (isOn: boolean) => {
        this.player.repeats = isOn;
      },
    }),
  };

  // biome-ignore lint/suspicious/noExplicitAny: each function has arguments of its own
  #whenSetUp(functions: Record<string, (...args: any[]) => unknown>): Answers {
    // The check is made when the app calls, the work is done a moment later. A missing `setUp` and
    // an error within `run` both reach the app as a rejected promise.
    const onMainThread =
      (run: (...args: unknown[]) => unknown) =>
      async (...args: unknown[]) => {
        if (!this.#isSetUp) throw new Error("The player isn't set up");
        await new Promise<void>((resolve) => this.app.later(1, resolve));
        return run(...args);
      };
    return Object.fromEntries(Object.entries(functions).map(([name, run]) => [name, onMainThread(run)]));
  }

  #skip(by: 1 | -1): boolean {
    const { player } = this;
    // Past either end there is no item: from index 0, -1 looks up `items[-1]`, which is undefined,
    // and nothing moves.
    if (!player.items[player.index + by]) return false;
    player.seek(0, player.index + by);
    return true;
  }

  #hear({ transition, error, isPlaying, isSeek, state, wantsToPlay, isHeld }: PlayerChanges): void {
    const { player } = this;
    const trackId = player.item?.id ?? null;
    if (transition && transition !== 'REPEAT') this.#tell('trackChanged', {});
    if (isPlaying !== undefined) {
      // Ends the running chain first: `#stopProgress` holds one timer, so a second chain beside it
      // could no longer be called off.
      this.#stopProgress();
      if (isPlaying) this.#keepTellingProgress();
      this.app.setHeadlessTask(isPlaying);
    }
    // Only now it is known how long a song is.
    if (transition || isSeek || state === 'READY') this.#tellProgress();
    if (state !== undefined || wantsToPlay !== undefined || isHeld !== undefined) {
      // A song that still loads is told as playing if it is wanted and not held: BUFFERING then
      // gives both flags as true.
      const wishes = player.wantsToPlay && !player.isHeld;
      const isBuffering = wishes && player.state === 'BUFFERING';
      this.#tell('stateChanged', { isPlaying: isBuffering || player.isPlaying, isBuffering });
    }
    if (state === 'ENDED') this.#tell('queueEnded', { trackId });
    if (error && player.wantsToPlay) this.#tell('failed', { trackId, message: error });
  }

  #keepTellingProgress(): void {
    this.#tellProgress();
    this.#stopProgress = this.app.later(PROGRESS_MS, () => this.#keepTellingProgress());
  }

  #tellProgress(): void {
    const { position, duration } = this.player;
    this.#tell('progress', { position, duration, buffered: duration });
  }

  #tell(event: string, body: object): void {
    this.app.later(1, () => this.app.emitFrom('MusicPlayer', event, body));
  }
}
