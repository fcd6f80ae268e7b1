import { AppState } from 'react-native';
import { createStore, type StoreApi } from 'zustand';
import { getCachedNetworkState, onReconnect } from '#/core/network/networkState';
import { isSeekConfirmed, progressRatio } from '#/core/playback/playbackPosition';
import type { VideoPlayer } from '#/platform/videoPlayer';
import { notifyPlaybackStarted, subscribeToPlaybackStarted } from '../audioFocus';
import { useSoundStore } from '../soundStore';

/** Longer than this, no video takes to go on. */
const BROKEN_AFTER_MS = 15_000;
const BUFFERING_SHOWS_AFTER_MS = 750;
const WATCH_MS = 500;
const SEEK_TOLERANCE_SECONDS = 0.4;
const SEEK_CONFIRM_TIMEOUT_MS = 1500;

const PLAYING_BUFFER = { preferredForwardBufferDuration: 30, maxBufferBytes: 32 * 1024 * 1024 };
const STANDBY_BUFFER = { preferredForwardBufferDuration: 5, maxBufferBytes: 4 * 1024 * 1024 };

export interface VideoToPlay {
  id: string;
  /** Null while it isn't known. */
  videoUrl: string | null;
}

interface ShownPlayback {
  /** The one whose picture is on the screen. */
  player: VideoPlayer;
  /** Plays, or is about to. */
  isPlaying: boolean;
  isBuffering: boolean;
  /** False until the first picture of the current video: its cover stands in. */
  hasPicture: boolean;
  /** From 0 to 1, as `bufferedProgress`. */
  progress: number;
  bufferedProgress: number;
}

/** One video in the player that shows it. */
interface Run {
  video: VideoToPlay;
  isLoaded: boolean;
  hasStarted: boolean;
  hasEnded: boolean;
  hasFailed: boolean;
  /** It failed without a connection, as every other one would, or while it was paused: nobody waits for it. */
  isHeldUp: boolean;
  position: number;
  /** When the position last changed, or had a reason not to. */
  movedAt: number;
  /** Where the player was sent, until it has arrived. */
  seek: { ratio: number; at: number } | null;
}

/** A player, and what it was last told to hold. */
interface Slot {
  player: VideoPlayer;
  url: string | null;
  loading: Promise<void>;
}

export interface VideoControls {
  playback: StoreApi<ShownPlayback>;
  /** The address of the next video is loaded ahead, once the current one plays. */
  show: (current: VideoToPlay | null, nextUrl: string | null) => void;
  togglePlay: () => void;
  seekToRatio: (ratio: number) => void;
  setIsScrubbing: (isScrubbing: boolean) => void;
  release: () => void;
}

interface Options {
  createPlayer: () => VideoPlayer;
  onPlaying: () => void;
  /** `isLate`: nothing was refused, it only doesn't come. */
  onBroken: (videoId: string, isLate: boolean) => void;
}

/** Plays one video after the other with two players in turn: one shows the current video, one loads the next. */
export function createVideoControls({ createPlayer, onPlaying, onBroken }: Options): VideoControls {
  let active = newSlot(createPlayer());
  let standby = newSlot(createPlayer());
  let run: Run | null = null;
  let wantedNextUrl: string | null = null;
  let isScrubbing = false;
  let isAnnouncing = false;

  const playback = createStore<ShownPlayback>(() => ({ ...AT_REST, player: active.player }));
  const isAppActive = () => AppState.currentState === 'active';

  const play = () => {
    if (!run) return;
    run.movedAt = Date.now();
    playback.setState({ isPlaying: true, isBuffering: active.player.status !== 'readyToPlay' });
    if (!run.isLoaded || !isAppActive()) return;
    // Before it plays: browsers refuse sound until somebody has pressed something.
    active.player.muted = useSoundStore.getState().isMuted;
    active.player.play();
  };

  const pause = () => {
    playback.setState({ isPlaying: false, isBuffering: false });
    active.player.pause();
  };

  const fail = (failed: Run, isLate = false) => {
    if (run !== failed || failed.hasFailed) return;
    // Asked for once more, it must be loaded once more.
    active.url = null;
    failed.isLoaded = false;
    failed.isHeldUp = !getCachedNetworkState().isOnline || !playback.getState().isPlaying;
    if (failed.isHeldUp) return;
    failed.hasFailed = true;
    pause();
    onBroken(failed.video.id, isLate);
  };

  const loadAhead = () => {
    const url = run?.hasStarted && wantedNextUrl !== run.video.videoUrl ? wantedNextUrl : null;
    standby.player.muted = true;
    standby.player.bufferOptions = STANDBY_BUFFER;
    // What couldn't be loaded ahead is loaded when its turn comes.
    load(standby, url).catch(() => {});
  };

  /** Loads it, and plays from its place. */
  const open = async (current: Run) => {
    current.isHeldUp = false;
    try {
      await load(active, current.video.videoUrl);
      if (run !== current) return;
      if (active.player.status === 'error') {
        fail(current);
        return;
      }
      current.isLoaded = true;
      active.player.currentTime = current.position;
      if (playback.getState().isPlaying) play();
    } catch {
      fail(current);
    }
  };

  const start = (video: VideoToPlay, position: number) => {
    const current = { ...newRun(video), position };
    run = current;
    const { videoUrl } = video;
    if (videoUrl && standby.url === videoUrl) [active, standby] = [standby, active];
    playback.setState({ ...AT_REST, player: active.player, isPlaying: true, isBuffering: true });
    if (!videoUrl) return;
    loadAhead();
    active.player.bufferOptions = PLAYING_BUFFER;
    void open(current);
  };

  const follow = (slot: Slot) => {
    const { player } = slot;
    player.loop = false;
    player.timeUpdateEventInterval = 0.25;
    /** Nothing that is left over from a former video counts. */
    const current = () => (slot === active && run?.isLoaded && !run.hasFailed ? run : null);

    player.addListener('playingChange', ({ isPlaying }) => {
      const playing = current();
      if (!playing || !isPlaying) return;
      isAnnouncing = true;
      notifyPlaybackStarted('video');
      isAnnouncing = false;
      playback.setState({ isBuffering: false, hasPicture: true });
      if (playing.hasStarted) return;
      playing.hasStarted = true;
      onPlaying();
      loadAhead();
    });
    player.addListener('timeUpdate', ({ currentTime, bufferedPosition }) => {
      const playing = current();
      if (!playing) return;
      if (currentTime !== playing.position) {
        playing.position = currentTime;
        playing.movedAt = Date.now();
        playback.setState({ isBuffering: false });
      }
      const { duration } = player;
      playback.setState({ bufferedProgress: progressRatio(bufferedPosition, duration) });
      const { seek } = playing;
      if (seek) {
        const hasArrived = isSeekConfirmed(currentTime, seek.ratio * duration, SEEK_TOLERANCE_SECONDS);
        if (!hasArrived && Date.now() - seek.at <= SEEK_CONFIRM_TIMEOUT_MS) return;
        playing.seek = null;
      }
      if (!isScrubbing) playback.setState({ progress: progressRatio(currentTime, duration) });
    });
    player.addListener('playToEnd', () => {
      const playing = current();
      if (!playing) return;
      playing.hasEnded = true;
      // A phone's player still wants to play then, and would as soon as one goes back along the line.
      pause();
      playback.setState({ progress: 1 });
    });
    player.addListener('statusChange', ({ status }) => {
      const playing = current();
      if (playing && status === 'error') fail(playing);
    });
  };

  const watch = () => {
    if (!run || run.hasFailed) return;
    if (!playback.getState().isPlaying || isScrubbing || !isAppActive()) {
      run.movedAt = Date.now();
      return;
    }
    const stoodFor = Date.now() - run.movedAt;
    if (stoodFor < BUFFERING_SHOWS_AFTER_MS) return;
    const { status, playing } = active.player;
    // A call or another app has taken the sound, or the browser refuses it: that is a pause, and no fault.
    if (run.isLoaded && status === 'readyToPlay' && !playing) pause();
    else if (stoodFor >= BROKEN_AFTER_MS && run.video.videoUrl) fail(run, true);
    else playback.setState({ isBuffering: true });
  };

  follow(active);
  follow(standby);
  const watchdog = setInterval(watch, WATCH_MS);
  const app = AppState.addEventListener('change', (state) => {
    if (state !== 'active') active.player.pause();
    else if (playback.getState().isPlaying) play();
  });
  const stopFollowingNetwork = onReconnect(() => {
    if (run?.isHeldUp) void open(run);
  });
  const stopFollowingSound = useSoundStore.subscribe(({ isMuted }) => {
    active.player.muted = isMuted;
  });
  // Music, or a video on another screen.
  const stopFollowingOthers = subscribeToPlaybackStarted(() => {
    if (!isAnnouncing) pause();
  });

  return {
    playback,
    show: (current, nextUrl) => {
      wantedNextUrl = nextUrl;
      if (current?.id === run?.video.id && current?.videoUrl === run?.video.videoUrl) {
        loadAhead();
        return;
      }
      // The same video under another address goes on where it was.
      const position = current?.id === run?.video.id ? (run?.position ?? 0) : 0;
      active.player.pause();
      run = null;
      playback.setState(AT_REST);
      if (current) start(current, position);
    },
    togglePlay: () => {
      if (!run || run.hasFailed) return;
      if (playback.getState().isPlaying) {
        pause();
        return;
      }
      if (run.hasEnded) {
        run.hasEnded = false;
        run.seek = null;
        run.position = 0;
        active.player.currentTime = 0;
        playback.setState({ progress: 0 });
      }
      play();
      if (run.isHeldUp) void open(run);
    },
    seekToRatio: (ratio) => {
      const { duration } = active.player;
      if (!run?.isLoaded || run.hasFailed || !(duration > 0 && Number.isFinite(duration))) return;
      const inside = Math.min(Math.max(ratio, 0), 1);
      run.hasEnded = false;
      run.seek = { ratio: inside, at: Date.now() };
      active.player.currentTime = inside * duration;
      playback.setState({ progress: inside });
    },
    setIsScrubbing: (isOn) => {
      isScrubbing = isOn;
    },
    release: () => {
      run = null;
      clearInterval(watchdog);
      app.remove();
      stopFollowingNetwork();
      stopFollowingSound();
      stopFollowingOthers();
      for (const { player } of [active, standby]) {
        player.pause();
        player.release();
      }
    },
  };
}

const AT_REST = {
  isPlaying: false,
  isBuffering: false,
  hasPicture: false,
  progress: 0,
  bufferedProgress: 0,
};

const newSlot = (player: VideoPlayer): Slot => ({ player, url: null, loading: Promise.resolve() });

const newRun = (video: VideoToPlay): Run => ({
  video,
  isLoaded: false,
  hasStarted: false,
  hasEnded: false,
  hasFailed: false,
  isHeldUp: false,
  position: 0,
  movedAt: Date.now(),
  seek: null,
});

/** A player that holds it already, or is about to, isn't told again, unless it has failed. */
function load(slot: Slot, url: string | null): Promise<void> {
  if (slot.url !== url || slot.player.status === 'error') {
    slot.url = url;
    slot.loading = slot.player.replaceAsync(url ? { uri: url } : null);
  }
  return slot.loading;
}
