/*
 * Simulates expo-audio: short sounds, recorders, and the sound focus that all players share. A
 * player asks `Sounds` for the focus before it plays and reports when it stops; the focus is given
 * back once no player is playing. When the app leaves the front or another app takes the sound for
 * a while, players are interrupted, and those that were playing go on afterwards. Status events
 * carry a snapshot of the player and are sent a moment after the change. Recorders go from
 * prepared to recording to stopped, and must be prepared again after that.
 */
import { writeFileSync } from 'node:fs';
import { type Answers, SharedObject } from '../exposed';
import type { RunningApp } from '../runningApp';
import { ExoPlayer, type PlayerChanges } from './exoPlayer';

const FOCUS = 'sounds';
const STATUS_MS = 500;

/** What the module does with all short sounds and recorders at once, as expo-audio's AudioModule.kt. */
export class Sounds {
  readonly players = new Set<AudioPlayer>();
  readonly recorders = new Set<AudioRecorder>();
  #mixes = false;
  #hasFocus = false;

  constructor(private readonly app: RunningApp) {
    app.onLeave(() => {
      // The focus goes first; the players' own stops then find nothing left to give back.
      this.#dropSound();
      for (const player of this.players) player.interrupt();
      for (const recorder of this.recorders) if (recorder.isRecording) recorder.pause();
    });
    app.onReturn(() => {
      for (const player of this.players) player.resume();
      for (const recorder of this.recorders) if (recorder.isPaused) recorder.record();
    });
  }

  readonly answers: Answers = {
    AudioPlayer,
    AudioRecorder,
    setAudioModeAsync: async ({ interruptionMode }: { interruptionMode?: string }) => {
      // Any other mode, or none, turns mixing off again.
      this.#mixes = interruptionMode === 'mixWithOthers';
    },
    getRecordingPermissionsAsync: async () => this.app.handset.permissions.microphone,
    requestRecordingPermissionsAsync: () => this.app.ask('microphone'),
  };

  takeSound(): void {
    // Asked for once for all players. When mixing it isn't asked for at all, so other apps' sound
    // goes on.
    if (this.#hasFocus || this.#mixes) return;
    this.#hasFocus = this.app.focus.request(FOCUS, false, (change) => {
      // Must be set before the loop. On a gain, `resume` leads back to `takeSound`, which would
      // otherwise ask again; on a loss, the pauses lead to `hasStopped`, which would otherwise
      // abandon the focus while a gain may still come.
      this.#hasFocus = change === 'GAIN';
      for (const player of this.players) {
        // After a lasting loss a player that was playing is just paused and gets no mark to go on;
        // after a passing one `interrupt` marks it.
        if (change === 'GAIN') player.resume();
        else if (change === 'LOSS') player.pause();
        else player.interrupt();
      }
    });
  }

  hasStopped(): void {
    if (![...this.players].some(({ playing }) => playing)) this.#dropSound();
  }

  #dropSound(): void {
    if (!this.#hasFocus) return;
    this.#hasFocus = false;
    this.app.focus.abandon(FOCUS);
  }
}

export class AudioPlayer extends SharedObject {
  readonly #player: ExoPlayer;
  #wasInterrupted = false;
  #stopTelling = () => {};

  constructor(app: RunningApp, source?: string | { uri?: string } | null) {
    super(app);
    app.sounds.players.add(this);
    this.#player = new ExoPlayer(app, (changes) => this.#hear(changes));
    const url = typeof source === 'string' ? source : source?.uri;
    // Without a source there is nothing to load, and the regular status reports don't start.
    if (!url) return;
    this.#player.set([{ url }]);
    this.#player.prepare();
    this.#keepTelling();
  }

  get id(): string {
    return 'sound';
  }

  get playing(): boolean {
    return this.#player.isPlaying;
  }

  get currentTime(): number {
    return this.#player.position;
  }

  get duration(): number {
    return this.#player.duration;
  }

  get isLoaded(): boolean {
    return ['READY', 'ENDED'].includes(this.#player.state);
  }

  get currentStatus(): object {
    const { state } = this.#player;
    return {
      id: this.id,
      currentTime: this.currentTime,
      duration: this.duration,
      playing: this.playing,
      isBuffering: state === 'BUFFERING',
      isLoaded: this.isLoaded,
      didJustFinish: false,
      playbackState: state.toLowerCase(),
      error: null,
    };
  }

  play(): void {
    this.app.sounds.takeSound();
    this.#player.play();
  }

  pause(): void {
    this.#player.pause();
  }

  async seekTo(seconds: number): Promise<void> {
    this.#player.seek(seconds);
  }

  setPlaybackRate(): void {}

  /** The module counts it among its players until then, also when it was released. */
  remove(): void {
    this.app.sounds.players.delete(this);
  }

  /** Silenced by the system: the module makes it go on later. */
  interrupt(): void {
    // A player that was already silent gets no mark, so `resume` won't start it. A second
    // interruption leaves an earlier mark in place.
    if (this.playing) this.#wasInterrupted = true;
    this.#player.pause();
  }

  resume(): void {
    if (!this.#wasInterrupted) return;
    this.#wasInterrupted = false;
    this.play();
  }

  protected override onRelease(): void {
    this.#stopTelling();
    this.#player.release();
  }

  #keepTelling(): void {
    // The chain goes on through pauses and ends with the release; it reports just while the sound
    // plays.
    this.#stopTelling = this.app.later(STATUS_MS, () => {
      if (this.playing) this.#tell();
      this.#keepTelling();
    });
  }

  #hear({ error, state, isPlaying, isSeek }: PlayerChanges): void {
    if (error) this.#tell({ error });
    // `currentStatus` has `didJustFinish` as false, so the end of a sound is told here and nowhere
    // else.
    if (state) this.#tell(state === 'ENDED' ? { didJustFinish: true, playing: false } : {});
    if (isPlaying === false) this.app.sounds.hasStopped();
    // With ENDED or BUFFERING the line above has already sent a status, so the change in playing
    // isn't told a second time.
    if (isPlaying !== undefined && !(state === 'ENDED' || state === 'BUFFERING'))
      this.#tell({ playing: isPlaying });
    if (isSeek) this.#tell();
  }

  #tell(more: object = {}): void {
    // Taken now and not when the event goes out, so that it shows the moment of the change.
    const status = { ...this.currentStatus, ...more };
    this.app.later(1, () => {
      // The player may have been released in the meantime.
      if (!this.isReleased) this.emit('playbackStatusUpdate', status);
    });
  }
}

/** As AudioRecorder.kt. The file is whole only after `stop`. */
export class AudioRecorder extends SharedObject {
  readonly #ending: string;
  #file: string | null = null;
  #isPrepared = false;
  #isRecording = false;
  #isPaused = false;
  /**
   * Milliseconds recorded before the last pause; `#since` marks the start of the present stretch.
   * 3 seconds, a pause and 2 more seconds give 3000 + 2000 = 5000.
   */
  #before = 0;
  #since = 0;
  #stopAtEnd = () => {};

  constructor(app: RunningApp, options: { extension?: string }) {
    super(app);
    this.#ending = options.extension ?? '.m4a';
    app.sounds.recorders.add(this);
  }

  get id(): string {
    return 'recorder';
  }

  get isRecording(): boolean {
    return this.#isRecording;
  }

  get isPaused(): boolean {
    return this.#isPaused;
  }

  get uri(): string {
    return this.#file ?? '';
  }

  async prepareToRecordAsync(): Promise<void> {
    if (!this.app.handset.permissions.microphone.granted) throw new Error('Missing record audio permission');
    if (this.#isPrepared) throw new Error('AudioRecorder is already prepared');
    this.#file = this.app.handset.disk.newFile('Audio', this.#ending);
    this.#isPrepared = true;
    // The file exists from here on, but holds its final content only once `#finish` has written
    // it.
    this.#write('a sound without its index');
  }

  record(options: { forDuration?: number } = {}): void {
    if (!this.#isPrepared) return;
    this.#since = performance.now();
    this.#isRecording = true;
    this.#isPaused = false;
    if (options.forDuration)
      this.#stopAtEnd = this.app.later(options.forDuration * 1000, () => this.#finish());
  }

  pause(): void {
    // Read while `#isRecording` is still true, or the present stretch would be left out of the
    // sum.
    this.#before = this.#length;
    this.#isRecording = false;
    this.#isPaused = true;
  }

  async stop(): Promise<object> {
    return this.#finish();
  }

  getStatus(): object {
    return {
      canRecord: this.#isPrepared,
      isRecording: this.#isRecording,
      durationMillis: this.#length,
      ...(this.#isRecording && { metering: -20 }),
      ...(this.#file && { url: this.#file }),
    };
  }

  protected override onRelease(): void {
    this.#stopAtEnd();
    this.#isRecording = false;
    this.app.sounds.recorders.delete(this);
  }

  get #length(): number {
    return Math.round(this.#before + (this.#isRecording ? performance.now() - this.#since : 0));
  }

  #finish(): object {
    // Taken before the flags and `#before` are reset, as the length is worked out from them.
    const durationMillis = this.#length;
    this.#stopAtEnd();
    this.#isRecording = false;
    this.#isPaused = false;
    this.#isPrepared = false;
    this.#before = 0;
    this.#write(`a whole sound of ${durationMillis} ms`);
    return { canRecord: false, isRecording: false, durationMillis, url: this.#file };
  }

  #write(content: string): void {
    // Padded to 20,000 characters, so that even a short recording has some size.
    if (this.#file) writeFileSync(this.app.handset.disk.pathOf(this.#file), content.padEnd(20_000, '.'));
  }
}
