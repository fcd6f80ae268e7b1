import { create } from 'zustand';
import { messageOf } from '#/core/api/messageOf';
import { getCachedNetworkState, onReconnect } from '#/core/network/networkState';
import type { LockedArtist } from '#/features/payments/subscriptions/components/SubscribePrompt';
import type { MusicPlayer, MusicPlayerEvents } from '#/platform/musicPlayer';
import { notifyPlaybackStarted, subscribeToPlaybackStarted } from '../audioFocus';
import { CLOSED_FULL_PLAYER, createFullPlayer, type FullPlayer } from './fullPlayer';
import { createPhonePlayer, logFailure } from './phonePlayer';
import { currentPlaylistItem, firstPlayable, playableWindow, shiftPlaylistTo } from './playWindow';
import { createPlaybackProgress } from './progress';
import { createQueue, type FetchWindow, type Order, type Queue, type SongIds } from './queue';
import { PLAYLIST_POSITION, type PlayerSong } from './records';
import { queueOf, toPlayerTrack } from './tracks';

/** The music that plays, for the whole app. Nothing here rejects: the player tells its failures itself. */
export interface MiniPlayer extends Queue, FullPlayer {
  /** Plays, or is about to. */
  isPlaying: boolean;
  isLoadingPlaylist: boolean;
  /** The song that was pressed and hasn't come yet. */
  awaitedSongId: string | null;
  /** The song is repeated. */
  isLoop: boolean;
  /** Whose song was pressed that is for subscribers only, until the listener has answered. */
  lockedArtist: LockedArtist | null;

  /** Plays a song among its artist's, or among an album's tracks. These stay shuffled or not, unless somebody says. */
  loadPlaylist: (songId: string, profileId: string, albumId?: string, isShuffled?: boolean) => Promise<void>;
  /** Plays a song of which no id is known. Without a source it is only shown. */
  playSong: (song: PlayerSong) => void;
  playNext: () => Promise<void>;
  playPrevious: () => Promise<void>;
  togglePlay: () => void;
  toggleShuffle: () => Promise<void>;
  toggleLoop: () => void;
  seekTo: (seconds: number) => void;
  /** Takes a song out of the queue. The one that plays takes the music with it. */
  removeSong: (songId: string) => Promise<void>;
  closeLock: () => void;
  /** Stops and forgets the music. */
  dismiss: () => Promise<void>;
  /** Forgets how somebody likes to listen, too. */
  startAnew: () => Promise<void>;
}

const NOTHING = {
  currentSong: null,
  playlist: [],
  isPlaying: false,
  albumPlaybackId: null,
  lockedArtist: null,
  ...CLOSED_FULL_PLAYER,
} satisfies Partial<MiniPlayer>;

interface Surroundings {
  getPlayer: (events: MusicPlayerEvents) => MusicPlayer;
  fetchWindow: FetchWindow;
  showFailure: (message: string) => void;
}

const { PREVIOUS, NEXT } = PLAYLIST_POSITION;
/** Without a connection, each song would fail for ever. */
const MOST_FAILURES = 3;

export function createMiniPlayer({ getPlayer, fetchWindow, showFailure }: Surroundings) {
  const useMiniPlayer = create<MiniPlayer>()(() => ({
    ...NOTHING,
    isLoadingPlaylist: false,
    awaitedSongId: null,
    isShuffle: false,
    isLoop: false,
    loadPlaylist,
    playSong,
    playNext: () => skip(true),
    playPrevious: () => skip(false),
    togglePlay,
    toggleShuffle,
    toggleLoop,
    seekTo,
    ...createFullPlayer((change) => useMiniPlayer.setState(change)),
    removeSong,
    closeLock: () => useMiniPlayer.setState({ lockedArtist: null }),
    dismiss,
    startAnew,
  }));
  const { usePlaybackProgress, ...progress } = createPlaybackProgress();
  const { getState, setState } = useMiniPlayer;
  const phone = createPhonePlayer(
    () => getPlayer(events),
    () => getState().isLoop,
  );
  const { inTurn } = phone;
  const queue = createQueue(useMiniPlayer, inTurn, fetchWindow);
  const { getCurrent } = queue;

  // The last thing that the person wanted to hear counts. What was begun for an earlier wish is dropped.
  let wishes = 0;
  let isFetching = false;
  let isBuffering = false;
  /** The song broke off without a connection. It goes on from there once there is one, unless somebody pauses it. */
  let isHeldUp = false;
  /** The song that was pressed, while it is on its way: a press for the same one waits with the first. */
  let awaited: { song: string; arrival: Promise<boolean> } | null = null;

  function beginWish(): () => boolean {
    wishes += 1;
    const own = wishes;
    showFetching(false);
    return () => own === wishes;
  }

  function showFetching(isOn: boolean) {
    isFetching = isOn;
    if (!isOn) awaited = null;
    setState({
      isLoadingPlaylist: isFetching || isBuffering || isHeldUp,
      ...(!isOn && { awaitedSongId: null }),
    });
  }

  function forget() {
    queue.take([]);
    setState(NOTHING);
  }

  async function loadPlaylist(songId: string, profileId: string, albumId?: string, isShuffled?: boolean) {
    const isShuffle = isShuffled ?? getState().isShuffle;
    const order = { albumPlaybackId: albumId ?? null, isShuffle };
    const song = JSON.stringify([songId, order]);
    if (awaited?.song === song) {
      await awaited.arrival;
      return;
    }
    const isWanted = beginWish();
    if (getCurrent()?.id !== songId) {
      const arrival = start({ id: songId, profileId }, order, isWanted);
      awaited = { song, arrival };
      setState({ awaitedSongId: songId });
      await arrival;
      return;
    }
    if (!getState().isPlaying) togglePlay();
    const { albumPlaybackId, isShuffle: wasShuffled } = getState();
    if (order.albumPlaybackId !== albumPlaybackId || isShuffle !== wasShuffled) await queue.refresh(order);
  }

  /** Plays a song with its window. Until that has come, everything stays as it was. */
  async function start(
    song: SongIds,
    order: Order,
    isWanted: () => boolean,
    { seconds = 0, isPressed = true } = {},
  ): Promise<boolean> {
    showFetching(true);
    try {
      const answer = await fetchWindow(song, order);
      const asked = currentPlaylistItem(answer);
      if (isPressed && asked?.isExclusive && !asked.audioSource) {
        if (!isWanted()) return false;
        showFetching(false);
        setState({ lockedArtist: { id: asked.profileId, name: asked.artist } });
        return false;
      }
      const playlist = playableWindow(answer, song.id, isPressed || order.albumPlaybackId !== null);
      const { tracks, index } = queueOf(playlist);
      return await inTurn(async (ready) => {
        if (!isWanted()) return false;
        await ready.load(tracks, index, seconds);
        if (!isWanted()) return false;
        queue.take(playlist, order);
        // Not later: whatever the player tells of this song from now on isn't about the one before.
        showFetching(false);
        return true;
      });
    } catch (error) {
      if (!isWanted()) return false;
      console.error('Error loading playlist:', messageOf(error));
      showFetching(false);
      if (isPressed) showFailure('Failed to load playlist');
      return false;
    }
  }

  /** The player has gone on to another track: by itself, or because the system's controls say so. */
  async function follow(ready: MusicPlayer) {
    const trackId = await ready.getTrackId();
    // The app was swiped away, which ended the music, and lives on all the same.
    if (trackId === null && getState().currentSong?.audioSource) forget();
    if (trackId === null || trackId === getCurrent()?.id) return;
    const shifted = shiftPlaylistTo(getState().playlist, trackId);
    if (!shifted) return;
    queue.take(shifted);
    void queue.refresh();
  }

  async function skip(isForwards: boolean) {
    const isWanted = beginWish();
    const position = isForwards ? NEXT : PREVIOUS;
    const isOnlySong = () => firstPlayable(getState().playlist, position)?.id === getCurrent()?.id;
    const hasSkipped = () =>
      inTurn(async (ready) => {
        const canSkip = await ready.skip(isForwards);
        if (canSkip) await follow(ready);
        return canSkip;
      });

    try {
      if (!getCurrent() || (await hasSkipped())) return;
      if (!isOnlySong() && isWanted()) {
        showFetching(true);
        const isRefreshed = await queue.refresh();
        if (!isWanted()) return;
        showFetching(false);
        if (isRefreshed && (await hasSkipped())) return;
      }
      if (!isWanted()) return;
      if (!isForwards || (isOnlySong() && getState().isLoop)) await restart();
      else if (isOnlySong()) await phone.player?.pause();
    } catch (error) {
      fail(error);
    }
  }

  async function restart() {
    await phone.player?.seekTo(0);
    await phone.player?.play();
  }

  function playSong(song: PlayerSong) {
    const isWanted = beginWish();
    const track = toPlayerTrack(song);
    inTurn(async (ready) => {
      if (!isWanted()) return;
      if (track && getState().currentSong?.audioSource === track.url) return ready.play();
      await (track ? ready.load([track], 0, 0) : ready.clear());
      if (!isWanted()) return;
      queue.take([], { albumPlaybackId: null, isShuffle: getState().isShuffle });
      setState({ currentSong: song });
    }).catch(fail);
  }

  /** At once, and not after other changes: a pause that comes late is no pause. */
  function togglePlay() {
    const { currentSong, isPlaying } = getState();
    const { player } = phone;
    if (!player || !currentSong?.audioSource) return;
    isHeldUp = false;
    setState({ isPlaying: !isPlaying, isLoadingPlaylist: isFetching || isBuffering });
    (isPlaying ? player.pause() : player.play()).catch(fail);
  }

  async function toggleShuffle() {
    const { albumPlaybackId, isShuffle } = getState();
    if (!albumPlaybackId) return;
    setState({ isShuffle: !isShuffle });
    await queue.refresh();
  }

  function toggleLoop() {
    const isLoop = !getState().isLoop;
    setState({ isLoop });
    phone.player?.repeatTrack(isLoop).catch(fail);
  }

  function seekTo(seconds: number) {
    const target = progress.beginSeek(seconds);
    // A seek that fails is one that never arrives.
    if (target !== null) phone.player?.seekTo(target).catch(() => {});
  }

  async function removeSong(songId: string) {
    if (getCurrent()?.id === songId) await dismiss();
    else if (getState().playlist.some(({ id }) => id === songId)) {
      // What is on its way may still name it.
      await queue.refreshAnew();
    }
  }

  function dismiss(): Promise<void> {
    beginWish();
    forget();
    return phone.clear();
  }

  async function startAnew() {
    if (getState().isLoop) toggleLoop();
    setState({ isShuffle: false });
    await dismiss();
  }

  // Where a song breaks off, it is tried once more: its signed address may have expired.
  let retried: { id: string; seconds: number } | null = null;
  let failures = 0;

  async function recover(trackId: string | null) {
    const { playlist, currentSong, albumPlaybackId, isShuffle } = getState();
    const failing = currentPlaylistItem(playlist);
    const isCurrent = trackId === (failing ? failing.id : currentSong?.audioSource);
    // The next song is on its way already.
    if (!isCurrent || isFetching) return;
    // Nothing is wrong with the song, and the next one would fail just so.
    if (!getCachedNetworkState().isOnline) {
      isHeldUp = true;
      setState({ isPlaying: true, isLoadingPlaylist: true });
      return;
    }

    if (failing && retried?.id !== failing.id) {
      const { position: seconds } = usePlaybackProgress.getState();
      retried = { id: failing.id, seconds };
      const isWanted = beginWish();
      const order = { albumPlaybackId, isShuffle };
      if ((await start(failing, order, isWanted, { seconds, isPressed: false })) || !isWanted()) return;
    }
    failures += 1;
    const hasOthers = failing && firstPlayable(playlist, NEXT)?.id !== failing.id;
    if (hasOthers && failures < MOST_FAILURES) {
      await skip(true);
      if (getCurrent()?.id !== failing.id) return;
    }
    failures = 0;
    retried = null;
    setState({ isPlaying: false });
    showFailure('Failed to play audio');
  }

  function fail(error: unknown) {
    logFailure(error);
    showFailure('Failed to play audio');
  }

  /** Events are hints: when their turn comes, something else may be playing. */
  const afterChanges = (react: (ready: MusicPlayer) => Promise<void>) => {
    inTurn(async (ready) => ready)
      .then(react)
      .catch(logFailure);
  };

  let wasPlaying = false;
  const events: MusicPlayerEvents = {
    trackChanged: () => {
      // Not later: what the player tells next of its place is about the new track.
      progress.reset();
      inTurn(follow).catch(logFailure);
    },
    stateChanged: (state) => {
      isBuffering = state.isBuffering;
      isHeldUp = false;
      if (state.isPlaying && !state.isBuffering) failures = 0;
      if (state.isPlaying && !wasPlaying) notifyPlaybackStarted('music');
      wasPlaying = state.isPlaying;
      setState({ isPlaying: state.isPlaying, isLoadingPlaylist: isFetching || isBuffering });
    },
    queueEnded: ({ trackId }) =>
      afterChanges(async () => {
        if (trackId === getCurrent()?.id && !isFetching) await skip(true);
      }),
    progress: (reported) => {
      // It has gone on: after another long pause its address may have expired again.
      if (retried && reported.position > retried.seconds + 1) retried = null;
      progress.report(reported, getState().isLoop);
    },
    failed: ({ trackId, message }) => {
      console.error('Error playing audio:', message);
      afterChanges(() => recover(trackId));
    },
  };

  onReconnect(() => {
    if (isHeldUp) phone.player?.play().catch(fail);
  });
  subscribeToPlaybackStarted((kind) => {
    if (kind === 'music') return;
    // A video may start by itself: a song that somebody has pressed still comes, and takes the sound then.
    if (kind !== 'video') beginWish();
    phone.player?.pause().catch(logFailure);
  });

  return { useMiniPlayer, usePlaybackProgress };
}
