import type { MusicPlayer, MusicPlayerEvents, PlayerTrack } from './musicPlayer';

export function getMusicPlayer(events: MusicPlayerEvents): MusicPlayer {
  const player = new BrowserPlayer(events);
  PlaybackService(player);
  return player;
}

/** Answers the media keys and the browser's own controls, as the phone's media session does. */
function PlaybackService(player: BrowserPlayer): void {
  const answers: Partial<Record<MediaSessionAction, MediaSessionActionHandler>> = {
    play: player.play,
    pause: player.pause,
    stop: player.pause,
    nexttrack: () => player.skip(true),
    previoustrack: () => player.skip(false),
    seekto: ({ seekTime = 0 }) => player.seekTo(seekTime),
  };
  for (const [action, answer] of Object.entries(answers)) {
    navigator.mediaSession?.setActionHandler(action as MediaSessionAction, answer);
  }
}

/** One audio element, and the queue that the phone's player has and a browser hasn't. */
class BrowserPlayer implements MusicPlayer {
  readonly #audio = new Audio();
  readonly #events: MusicPlayerEvents;
  #queue: PlayerTrack[] = [];
  #index = 0;
  /** An element that gets another source forgets that it was playing. */
  #wantsToPlay = false;

  constructor(events: MusicPlayerEvents) {
    this.#events = events;
    const audio = this.#audio;
    audio.preload = 'auto';
    for (const event of ['play', 'playing', 'waiting', 'pause', 'canplay'] as const) {
      audio.addEventListener(event, this.#tellState);
    }
    // Paused by the system: headphones were pulled out, or another page plays.
    audio.addEventListener('pause', () => {
      if (audio.paused && !audio.ended) this.#wantsToPlay = false;
    });
    for (const event of ['timeupdate', 'durationchange', 'progress'] as const) {
      audio.addEventListener(event, this.#tellProgress);
    }
    audio.addEventListener('ended', this.#goOn);
    audio.addEventListener('error', () => {
      this.#tellState();
      if (!this.#wantsToPlay) return;
      const { code = 0, message = '' } = audio.error ?? {};
      this.#events.failed({ trackId: this.#track?.id ?? null, message: `${code} ${message}`.trim() });
    });
  }

  setUp = async () => {};

  load = async (tracks: PlayerTrack[], index: number, seconds: number) => {
    this.#queue = [...tracks];
    this.#wantsToPlay = true;
    this.#open(index, seconds);
  };

  surround = async (trackId: string, previous: PlayerTrack[], next: PlayerTrack[]) => {
    const track = this.#track;
    if (track?.id !== trackId) return false;
    this.#queue = [...previous, track, ...next];
    this.#index = previous.length;
    return true;
  };

  clear = async () => {
    this.#queue = [];
    this.#wantsToPlay = false;
    this.#open(0, 0);
  };

  play = async () => {
    if (!this.#track) return;
    this.#wantsToPlay = true;
    // After an error the source has to be opened anew.
    if (this.#audio.error) this.#open(this.#index, this.#audio.currentTime);
    else this.#start();
  };

  pause = async () => {
    this.#wantsToPlay = false;
    this.#audio.pause();
  };

  skip = async (isForwards: boolean) => {
    const index = this.#index + (isForwards ? 1 : -1);
    if (!this.#queue[index]) return false;
    this.#wantsToPlay = true;
    this.#open(index, 0);
    return true;
  };

  seekTo = async (seconds: number) => {
    this.#audio.currentTime = seconds;
  };

  getTrackId = async () => this.#track?.id ?? null;

  setVolume = async (volume: number) => {
    this.#audio.volume = volume;
  };

  repeatTrack = async (isOn: boolean) => {
    this.#audio.loop = isOn;
  };

  get #track(): PlayerTrack | undefined {
    return this.#queue[this.#index];
  }

  #open(index: number, seconds: number) {
    this.#index = index;
    const track = this.#track;
    if (track) this.#audio.src = track.url;
    else this.#audio.removeAttribute('src');
    this.#audio.load();
    if (seconds > 0) this.#audio.currentTime = seconds;
    if (navigator.mediaSession) navigator.mediaSession.metadata = track ? metadataOf(track) : null;
    this.#events.trackChanged();
    if (track && this.#wantsToPlay) this.#start();
    else this.#tellState();
  }

  #start() {
    this.#audio.play().catch(() => {
      // What can't be loaded has been told by an event of its own.
      if (this.#audio.error) return;
      // Nobody has pressed anything on this page yet.
      if (this.#audio.paused) this.#wantsToPlay = false;
      this.#tellState();
    });
    this.#tellState();
  }

  readonly #goOn = () => {
    if (this.#queue[this.#index + 1]) this.#open(this.#index + 1, 0);
    else {
      this.#wantsToPlay = false;
      this.#tellState();
      this.#events.queueEnded({ trackId: this.#track?.id ?? null });
    }
  };

  readonly #tellState = () => {
    const { paused, ended, error, readyState } = this.#audio;
    const isPlaying = !paused && !ended && !error;
    this.#events.stateChanged({
      isPlaying,
      isBuffering: isPlaying && readyState < HTMLMediaElement.HAVE_FUTURE_DATA,
    });
  };

  readonly #tellProgress = () => {
    const { currentTime, duration, buffered } = this.#audio;
    this.#events.progress({
      position: currentTime,
      duration: Number.isFinite(duration) ? duration : 0,
      buffered: buffered.length > 0 ? buffered.end(buffered.length - 1) : 0,
    });
  };
}

function metadataOf({ title, artist, artwork }: PlayerTrack): MediaMetadata {
  return new MediaMetadata({ title, artist, artwork: [{ src: artwork }] });
}
