/*
 * Drives the store that `createMiniPlayer` makes, with an imitated phone player, a mocked server
 * and fake timers in place of the real ones. A test presses through the store's methods or sends
 * events as the phone would, lets pending work finish with `settle`, and then compares what the
 * store shows with what the imitated player holds. Each test gets its own store from `setUp`, but
 * the sound switch and the network state are shared by the whole file.
 */
import { setCachedNetworkState } from '#/core/network/networkState';
import type { MusicPlayer, MusicPlayerEvents, PlayerTrack } from '#/platform/musicPlayer';
import { notifyPlaybackStarted, subscribeToPlaybackStarted } from '../audioFocus';
import { useSoundStore } from '../soundStore';
import { createMiniPlayer } from './miniPlayer';
import { currentPlaylistItem } from './playWindow';
import type { PlaylistItem } from './records';

/**
 * Runs the promise callbacks that are waiting, without moving the clock on. It is needed after
 * events such as `failed`, since these give a test nothing to await.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

/** Does what a phone's player does, without sound. `broken` tracks don't start. */
function makePlayer(events: MusicPlayerEvents) {
  let queue: PlayerTrack[] = [];
  let index = 0;
  const state = { isPlaying: false, volume: 1, isRepeating: false, seconds: 0 };
  const broken = new Set<string>();

  // The event goes out within the same call, so the store has heard of it before `play` or `pause`
  // resolves.
  const tell = (isPlaying: boolean) => {
    state.isPlaying = isPlaying;
    events.stateChanged({ isPlaying, isBuffering: false });
  };
  // The index moves before `trackChanged` is sent, so that a listener who asks for the track id
  // gets the new one. With no track at `to`, the player just reports that it is silent.
  const open = (to: number) => {
    index = to;
    state.seconds = 0;
    events.trackChanged();
    const track = queue[to];
    if (track && broken.has(track.id)) {
      // A broken track stops first and reports its failure after that, so the store has to cope
      // with a stop whose reason it doesn't know yet.
      state.isPlaying = false;
      events.stateChanged({ isPlaying: false, isBuffering: false });
      events.failed({ trackId: track.id, message: '403' });
    } else tell(track !== undefined);
  };

  const player = {
    setUp: jest.fn(async () => {}),
    load: jest.fn(async (tracks: PlayerTrack[], to: number, seconds: number) => {
      queue = tracks;
      open(to);
      // Comes after `open`, which sets the seconds to 0. The other way round, a song that is
      // resumed at 60 would start from its beginning.
      state.seconds = seconds;
    }),
    surround: jest.fn(async (trackId: string, previous: PlayerTrack[], next: PlayerTrack[]) => {
      const track = queue[index];
      // Neighbours that were meant for another track are refused, and the queue stays as it is.
      if (track?.id !== trackId) return false;
      queue = [...previous, track, ...next];
      // The current track keeps playing without any event; only its index changes. With two tracks
      // put before it, it is at 2.
      index = previous.length;
      return true;
    }),
    clear: jest.fn(async () => {
      queue = [];
      // Opening place 0 of an empty queue sends `trackChanged` and a stop, but no `queueEnded`.
      open(0);
    }),
    play: jest.fn(async () => tell(queue.length > 0)),
    pause: jest.fn(async () => tell(false)),
    skip: jest.fn(async (isForwards: boolean) => {
      const to = index + (isForwards ? 1 : -1);
      // At either end of the queue nothing moves and no event is sent; the caller learns it from
      // `false`.
      if (!queue[to]) return false;
      open(to);
      return true;
    }),
    seekTo: jest.fn(async (seconds: number) => {
      state.seconds = seconds;
    }),
    getTrackId: async () => queue[index]?.id ?? null,
    setVolume: async (volume: number) => {
      state.volume = volume;
    },
    repeatTrack: async (isOn: boolean) => {
      state.isRepeating = isOn;
    },
  } satisfies MusicPlayer;

  return {
    ...player,
    state,
    broken,
    events,
    // Goes by `isPlaying` and not by volume, so a muted song counts as heard.
    heard: () => (state.isPlaying ? (queue[index]?.id ?? null) : null),
    // Brackets mark the current track: "a [b] c". An empty queue gives an empty string.
    queue: () => queue.map(({ id }, at) => (at === index ? `[${id}]` : id)).join(' '),
    /** The current track plays to its end. */
    finish() {
      if (queue[index + 1]) open(index + 1);
      else {
        // The stop is told before the end of the queue. The index stays on the last track, whose
        // id goes with the event.
        tell(false);
        events.queueEnded({ trackId: queue[index]?.id ?? null });
      }
    },
  };
}

const ARTIST = ['a', 'b', 'c', 'd'];

/**
 * Makes an item that can be played: not exclusive, and with an address. Tests for closed songs
 * override these two.
 */
function itemOf(id: string, position: PlaylistItem['position']): PlaylistItem {
  return {
    id,
    position,
    profileId: 'artist',
    title: `Song ${id}`,
    artist: 'Artist',
    cover: { uri: 'https://example.org/cover.jpg' },
    audioSource: `https://example.org/${id}.mp3`,
    isExclusive: false,
    likeCount: 0,
    commentCount: 0,
    isBookmarked: false,
    knownAt: 0,
  };
}

/** As the server answers: songs in a circle, an only one beside itself. */
function windowAround(id: string, songs = ARTIST): PlaylistItem[] {
  // For b among a, b, c, d the others are c, d, a. The last of them also comes before b, which
  // gives a, b, c, d, a. For an only song all three positions hold that song.
  const at = songs.indexOf(id);
  const others = [...songs.slice(at + 1), ...songs.slice(0, at)];
  const next = others.length > 0 ? others : [id];
  return [
    itemOf(next.at(-1) ?? id, 'previous'),
    itemOf(id, 'current'),
    ...next.map((each) => itemOf(each, 'next')),
  ];
}

function setUp() {
  // Stays undefined until the store first asks for a player, which is why `phone` below is a
  // getter that throws when it is read too early.
  let phone: ReturnType<typeof makePlayer> | undefined;
  // `_order` isn't used, but it gives the mock a second parameter, so that a test can check the
  // album and shuffle it was called with.
  const fetchWindow = jest.fn(async ({ id }: { id: string }, _order: object) => windowAround(id));
  const showFailure = jest.fn();
  const getPlayer = jest.fn((events: MusicPlayerEvents) => {
    phone = makePlayer(events);
    return phone;
  });
  const { useMiniPlayer, usePlaybackProgress } = createMiniPlayer({ getPlayer, fetchWindow, showFailure });
  return {
    getPlayer,
    fetchWindow,
    showFailure,
    get phone() {
      if (!phone) throw new Error('Nothing has been played yet');
      return phone;
    },
    // A getter, since the store's state is replaced with each change: a copy taken in `setUp`
    // would keep showing the beginning.
    get state() {
      return useMiniPlayer.getState();
    },
    get progress() {
      return usePlaybackProgress.getState();
    },
    play: (id: string, albumId?: string, isShuffle?: boolean) =>
      useMiniPlayer.getState().loadPlaylist(id, 'artist', albumId, isShuffle),
    /** What the bar says, and whether that is what is heard. */
    shown() {
      const { currentSong, playlist, isPlaying } = useMiniPlayer.getState();
      const id = currentPlaylistItem(playlist)?.id;
      // The title on the bar and the current item of the window must never name different songs. A
      // song without a window has no such item, so the check is passed over.
      if (id) expect(currentSong?.title).toBe(`Song ${id}`);
      return `${currentSong?.title ?? 'nothing'}, ${isPlaying ? 'playing' : 'silent'}`;
    },
  };
}

/** An answer that comes when the test says so. */
function makeLateAnswer() {
  let answer: (items: PlaylistItem[]) => void = () => {};
  // A promise runs its function at once, so `answer` is already the real `resolve` when it is
  // returned below.
  const promise = new Promise<PlaylistItem[]>((resolve) => {
    answer = resolve;
  });
  return { promise, answer };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  // Restoring mocks doesn't touch this store, which outlives each test. Without this line, a test
  // that turns the sound on would change the volume in those after it.
  useSoundStore.setState({ isMuted: true });
});

test('a song plays among its artist’s, and the window goes on with the music', async () => {
  const app = setUp();
  await app.play('b');
  expect(app.shown()).toBe('Song b, playing');
  expect(app.phone.queue()).toBe('a [b] c d a');
  // Muted is not paused: the song plays on at volume 0.
  expect(app.phone.state.volume).toBe(0);

  // The phone goes on to c by itself. The store learns it from `trackChanged` and asks for the
  // window around c, the second request.
  app.phone.finish();
  await settle();
  expect(app.shown()).toBe('Song c, playing');
  expect(app.phone.queue()).toBe('b [c] d a b');
  expect(app.fetchWindow).toHaveBeenCalledTimes(2);

  await app.state.playPrevious();
  expect(app.shown()).toBe('Song b, playing');
  // Two presses at once both count while the queue has songs: from b over c to d.
  await Promise.all([app.state.playNext(), app.state.playNext()]);
  await settle();
  expect(app.shown()).toBe('Song d, playing');
});

test('of two quick presses only the second is heard, whichever answer comes first', async () => {
  const app = setUp();
  const late = makeLateAnswer();
  // Holds back only the first request; the one for b gets the usual answer at once.
  app.fetchWindow.mockReturnValueOnce(late.promise);
  const first = app.play('a');
  await app.play('b');
  expect(app.phone.heard()).toBe('b');
  late.answer(windowAround('a'));
  await first;
  await settle();
  expect(app.shown()).toBe('Song b, playing');
  // One load means that a was never handed to the player, not even for a moment.
  expect(app.phone.load).toHaveBeenCalledTimes(1);
});

test('a press for a song that is on its way waits with the first', async () => {
  const app = setUp();
  const late = makeLateAnswer();
  app.fetchWindow.mockReturnValueOnce(late.promise);
  const presses = [app.play('a'), app.play('a'), app.play('a')];
  // Checked before anything is awaited: the button must show the wait from the press on.
  expect(app.state).toMatchObject({ awaitedSongId: 'a', isLoadingPlaylist: true });
  late.answer(windowAround('a'));
  await Promise.all(presses);
  expect(app.shown()).toBe('Song a, playing');
  expect(app.fetchWindow).toHaveBeenCalledTimes(1);
  expect(app.state).toMatchObject({ awaitedSongId: null, isLoadingPlaylist: false });
});

test('pressed again and again where the queue ends, "next" comes as soon as its answer does, and once', async () => {
  const app = setUp();
  // A window with no neighbours leaves nothing to skip to, so "next" has to ask the server first.
  app.fetchWindow.mockResolvedValueOnce([itemOf('a', 'current')]);
  await app.play('a');
  const late = makeLateAnswer();
  app.fetchWindow.mockReturnValueOnce(late.promise);
  const presses = [app.state.playNext(), app.state.playNext(), app.state.playNext()];
  await settle();
  expect(app.state.isLoadingPlaylist).toBe(true);
  late.answer(windowAround('a'));
  await Promise.all(presses);
  await settle();
  // Three presses lead to b and not to d: those made during the wait share one step, unlike
  // presses within a filled queue.
  expect(app.shown()).toBe('Song b, playing');
});

test('a deleted song leaves the queue, and falls silent if it plays', async () => {
  const app = setUp();
  await app.play('b');
  // From here on the server no longer knows c, so an answer can't bring it back.
  app.fetchWindow.mockImplementation(async ({ id }) => windowAround(id, ['a', 'b', 'd']));
  // Not awaited, so that the removal comes while the shuffle may still be under way.
  void app.state.toggleShuffle();
  await app.state.removeSong('c');
  expect(app.phone.queue()).toBe('a [b] d a');
  expect(app.phone.heard()).toBe('b');
  await app.state.removeSong('b');
  expect(app.shown()).toBe('nothing, silent');
  expect(app.phone.queue()).toBe('');
});

test('what can’t be had leaves everything as it was', async () => {
  const app = setUp();
  await app.play('a', 'album');
  app.fetchWindow.mockRejectedValueOnce(new Error('No connection'));
  await app.play('b');
  expect(app.showFailure.mock.calls).toEqual([['Failed to load playlist']]);
  expect(app.shown()).toBe('Song a, playing');
  // The press for b named no album. As it failed, the album of the song that still plays must
  // remain.
  expect(app.state).toMatchObject({ albumPlaybackId: 'album', isLoadingPlaylist: false });

  // Nothing in this window has an address, and nothing is exclusive, so it counts as a failure and
  // not as a lock.
  const closed = windowAround('c').map((item) => ({ ...item, audioSource: null }));
  app.fetchWindow.mockResolvedValueOnce(closed);
  await app.play('c');
  expect(app.showFailure).toHaveBeenCalledTimes(2);
  expect(app.phone.heard()).toBe('a');
});

test('no other song plays in place of the one that was pressed; the queue passes over what is closed', async () => {
  // Closes only the song that was pressed. Its neighbours could be played, which is what would
  // tempt the store to start one of them.
  const closed = (id: string, isExclusive = true) =>
    windowAround(id).map((item) => (item.id === id ? { ...item, isExclusive, audioSource: null } : item));
  const app = setUp();
  await app.play('d');
  // Once with an album and once without, as the lock must open either way.
  for (const album of ['album', undefined]) {
    app.fetchWindow.mockResolvedValueOnce(closed('a'));
    await app.play('a', album);
    expect(app.state).toMatchObject({ lockedArtist: { id: 'artist', name: 'Artist' }, awaitedSongId: null });
    app.state.closeLock();
  }
  expect(app.showFailure).not.toHaveBeenCalled();
  // Without an address but not exclusive: there is no lock to show, so the failure message comes
  // instead.
  app.fetchWindow.mockResolvedValueOnce(closed('a', false));
  await app.play('a');
  expect(app.state.lockedArtist).toBeNull();
  expect(app.showFailure.mock.calls).toEqual([['Failed to load playlist']]);
  expect(app.shown()).toBe('Song d, playing');

  // This answers the second try after d has failed. Now d is closed, and since nobody has just
  // pressed it, the queue may go on to a, the next in the circle.
  app.fetchWindow.mockResolvedValueOnce(closed('d'));
  app.phone.events.failed({ trackId: 'd', message: '403' });
  await settle();
  expect(app.shown()).toBe('Song a, playing');
});

test('the next person begins without a song, and nothing is repeated or shuffled', async () => {
  const app = setUp();
  await app.play('a', 'album', true);
  app.state.toggleLoop();
  await app.state.startAnew();
  expect(app.state).toMatchObject({ currentSong: null, isLoop: false, isShuffle: false });
  expect(app.phone.state.isRepeating).toBe(false);
});

test('pressed again, a song resumes; from its album it gets other neighbours without a break', async () => {
  const app = setUp();
  await app.play('a');
  app.state.togglePlay();
  expect(app.shown()).toBe('Song a, silent');
  await app.play('a');
  expect(app.shown()).toBe('Song a, playing');
  // Resuming needs no new window.
  expect(app.fetchWindow).toHaveBeenCalledTimes(1);

  // Around a, the circle x, a, y has y and x as what follows, and x again as what goes before: x,
  // a, y, x.
  app.fetchWindow.mockResolvedValueOnce(windowAround('a', ['x', 'a', 'y']));
  await app.play('a', 'album', true);
  expect(app.fetchWindow).toHaveBeenLastCalledWith(expect.anything(), {
    albumPlaybackId: 'album',
    isShuffle: true,
  });
  expect(app.phone.queue()).toBe('x [a] y x');
  // Still the first load: the neighbours were exchanged around the playing track. Another load
  // would have interrupted it.
  expect(app.phone.load).toHaveBeenCalledTimes(1);
});

test('an only song stops at its end, and its repetition is the phone’s', async () => {
  const app = setUp();
  app.fetchWindow.mockImplementation(async () => windowAround('a', ['a']));
  await app.play('a');
  // The server named a three times, as previous, current and next, but the queue holds it once.
  // Otherwise it would follow itself without being repeated.
  expect(app.phone.queue()).toBe('[a]');
  app.phone.finish();
  await settle();
  expect(app.shown()).toBe('Song a, silent');
  app.state.togglePlay();
  expect(app.phone.heard()).toBe('a');
  app.state.toggleLoop();
  await app.state.playNext();
  expect(app.phone.seekTo).toHaveBeenCalledWith(0);
  expect(app.phone.state.isRepeating).toBe(true);
});

test('the end of a song that nobody hears any more changes nothing', async () => {
  const app = setUp();
  await app.play('a');
  // Not awaited: the next two events arrive while b is on its way, and must neither start anything
  // else nor show a failure.
  const pressed = app.play('b');
  app.phone.events.queueEnded({ trackId: 'a' });
  app.phone.events.failed({ trackId: 'a', message: 'late' });
  await pressed;
  // Sent again now that b plays. The track id tells the store that this end isn't b's.
  app.phone.events.queueEnded({ trackId: 'a' });
  await settle();
  expect(app.shown()).toBe('Song b, playing');
});

test('at the end of a queue that couldn’t be filled, its neighbours are asked for once more', async () => {
  const app = setUp();
  // Only the first answer lacks neighbours. The request made at the end of the queue gets the
  // usual window, in which b follows a.
  app.fetchWindow.mockResolvedValueOnce([itemOf('a', 'current')]);
  await app.play('a');
  app.phone.finish();
  await settle();
  expect(app.shown()).toBe('Song b, playing');
});

test('a song that doesn’t start is tried again with a new address, then the next one; three are enough', async () => {
  const app = setUp();
  await app.play('a');
  app.phone.broken.add('b');
  const answers = app.fetchWindow.mockImplementation(async ({ id }) => {
    // Asking for b again mends it, just as a new address would.
    if (id === 'b') app.phone.broken.delete('b');
    return windowAround(id);
  });
  await app.state.playNext();
  await settle();
  expect(app.shown()).toBe('Song b, playing');
  expect(app.showFailure).not.toHaveBeenCalled();

  answers.mockImplementation(async ({ id }) => windowAround(id));
  // Now new addresses don't help either, so the store has to give up at some point instead of
  // going round the circle for ever.
  for (const id of ARTIST) app.phone.broken.add(id);
  await app.play('c');
  await settle();
  expect(app.showFailure.mock.calls).toEqual([['Failed to play audio']]);
  expect(app.state.isPlaying).toBe(false);
  const tried = app.phone.load.mock.calls.map(([tracks, index]) => tracks[index]?.id).slice(-5);
  // The first b is the successful second try from above. Then c is loaded twice, d and a once
  // each, and after these three songs the failure is shown a single time.
  expect(tried).toEqual(['b', 'c', 'c', 'd', 'a']);
});

test('a song whose address runs out again, later in it, goes on with another one', async () => {
  const app = setUp();
  await app.play('a');
  // Twice within the same song: the retry at 60 must not use up the one at 120. Progress comes
  // before each failure, as the song is taken up again from the last reported position.
  for (const position of [60, 120]) {
    app.phone.events.progress({ position, duration: 200, buffered: 0 });
    app.phone.events.failed({ trackId: 'a', message: '403' });
    await settle();
    expect(app.phone.load).toHaveBeenLastCalledWith(expect.anything(), expect.anything(), position);
  }
  expect(app.shown()).toBe('Song a, playing');
});

test('in a tunnel a song waits for the connection, unless somebody pauses it', async () => {
  const app = setUp();
  await app.play('a');
  const breakOff = async () => {
    // Set before the failure is sent, so that the store already knows it is offline when it hears
    // of it.
    setCachedNetworkState({ isOnline: false });
    app.phone.events.stateChanged({ isPlaying: false, isBuffering: false });
    app.phone.events.failed({ trackId: 'a', message: 'No connection' });
    await settle();
  };
  await breakOff();
  // The bar keeps saying "playing" although the phone has stopped, since the listener still wants
  // the song; the loading state tells of the wait.
  expect(app.shown()).toBe('Song a, playing');
  expect(app.state.isLoadingPlaylist).toBe(true);
  setCachedNetworkState({ isOnline: true });
  await settle();
  expect(app.phone.play).toHaveBeenCalledTimes(1);
  expect(app.shown()).toBe('Song a, playing');
  expect(app.state.isLoadingPlaylist).toBe(false);

  await breakOff();
  // During the wait this press means pause, so the returning connection must not start the song.
  app.state.togglePlay();
  // This also leaves the shared network state online for the tests that follow.
  setCachedNetworkState({ isOnline: true });
  await settle();
  expect(app.shown()).toBe('Song a, silent');
  expect(app.showFailure).not.toHaveBeenCalled();
});

test('a song without a window: played, shown, or silent', async () => {
  const app = setUp();
  const song = {
    title: 'Alone',
    artist: 'Artist',
    cover: 1,
    audioSource: 'https://example.org/alone.m3u8?x',
  };
  await app.play('a');
  app.state.playSong(song);
  await settle();
  expect(app.shown()).toBe('Alone, playing');
  // Such a song has no id, so its address serves as one. The `.m3u8` is recognised although a
  // query follows it.
  expect(app.phone.load.mock.lastCall?.[0]).toMatchObject([{ id: song.audioSource, isHls: true }]);

  app.state.playSong({ ...song, title: 'Only shown', audioSource: undefined });
  await settle();
  // There is nothing to play, so the press must change nothing, and must not bring back the song
  // from before either.
  app.state.togglePlay();
  expect(app.shown()).toBe('Only shown, silent');
  expect(app.phone.heard()).toBeNull();
});

test('what is dismissed stays silent, whatever was on its way', async () => {
  const app = setUp();
  await app.play('a');
  const late = makeLateAnswer();
  app.fetchWindow.mockReturnValueOnce(late.promise);
  const pressed = app.play('b');
  // Dismissed while b's answer is still due. When that comes, it must find that nobody waits for
  // it any more.
  await app.state.dismiss();
  late.answer(windowAround('b'));
  await pressed;
  await settle();
  expect(app.shown()).toBe('nothing, silent');
  expect(app.phone.queue()).toBe('');
});

test('when the system has emptied the queue, there is no song any more', async () => {
  const app = setUp();
  await app.play('a');
  // Called on the phone and not through the store, which only learns from the event that its track
  // is gone.
  await app.phone.clear();
  await settle();
  expect(app.shown()).toBe('nothing, silent');
  // Here the same song has to be loaded anew. Had the store kept it, it would try to resume in an
  // empty queue.
  await app.play('a');
  expect(app.shown()).toBe('Song a, playing');
});

test('a player that can’t be set up is asked again with the next song', async () => {
  const app = setUp();
  // Fails only once. The store must not remember this failure, or no later song could play.
  app.getPlayer.mockImplementationOnce(() => {
    throw new Error('No player');
  });
  await app.play('a');
  expect(app.showFailure).toHaveBeenCalledTimes(1);
  await app.play('a');
  expect(app.shown()).toBe('Song a, playing');
});

test('music and video make room for each other, and both follow the sound switch', async () => {
  const app = setUp();
  const heard = jest.fn();
  const stopListening = subscribeToPlaybackStarted(heard);
  await app.play('a');
  expect(heard.mock.calls).toEqual([['music']]);
  notifyPlaybackStarted('video');
  await settle();
  expect(app.shown()).toBe('Song a, silent');
  // The switch was off, so this turns the sound on. The volume follows within the same call, even
  // though the song is paused.
  useSoundStore.getState().toggleMute();
  expect(app.phone.state.volume).toBe(1);
  stopListening();

  // A video that has scrolled into view takes nothing from the song that was pressed just before.
  const late = makeLateAnswer();
  app.fetchWindow.mockReturnValueOnce(late.promise);
  const pressed = app.play('c');
  // The song is pressed but doesn't play yet. Unlike the playing song above, it must not give way
  // to the video.
  notifyPlaybackStarted('video');
  late.answer(windowAround('c'));
  await pressed;
  expect(app.shown()).toBe('Song c, playing');
});

describe('a seek', () => {
  const report = (app: ReturnType<typeof setUp>, position: number) =>
    app.phone.events.progress({ position, duration: 200, buffered: 0 });

  test('holds its place until the player has arrived, or won’t', async () => {
    const app = setUp();
    await app.play('a');
    app.state.seekTo(90);
    // Before the first report the length of the song isn't known, so the seek isn't passed on.
    expect(app.phone.seekTo).not.toHaveBeenCalled();
    report(app, 10);
    app.state.seekTo(90);
    // The player still reports its old place. If 12 were shown, the line would jump back before it
    // reaches 90.
    report(app, 12);
    expect(app.progress).toMatchObject({ position: 90, pendingSeekPosition: 90 });
    // Being 1 second off counts as arrived, as players rarely land exactly on the chosen second.
    report(app, 89);
    expect(app.progress).toMatchObject({ position: 89, pendingSeekPosition: null });

    app.state.seekTo(150);
    report(app, 91);
    // No report comes near 150. After 12 seconds the wait is given up, and the last reported
    // place, 91, is shown.
    jest.advanceTimersByTime(12_000);
    expect(app.progress).toMatchObject({ position: 91, pendingSeekPosition: null });
  });

  test('to the end leads to the next song’s beginning, or to one’s own', async () => {
    const app = setUp();
    await app.play('a');
    report(app, 10);
    // The song is 200 long, so this is its very end. The wait must end with the track, or b would
    // begin with 200 on its line.
    app.state.seekTo(200);
    app.phone.finish();
    await settle();
    expect(app.progress).toMatchObject({ position: 0, pendingSeekPosition: null });

    app.state.toggleLoop();
    report(app, 10);
    app.state.seekTo(200);
    // 0.2 is far from 200, but with repetition on it means that the song has begun again, so the
    // seek counts as done.
    report(app, 0.2);
    expect(app.progress).toMatchObject({ position: 0.2, pendingSeekPosition: null });
  });
});
