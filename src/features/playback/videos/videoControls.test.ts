/*
 * Drives the controls with fake players and a fake clock, and compares the `playback` store with
 * what the players were told. Two players take turns, so `shown` and `other` look them up afresh
 * at each call. The faked clip is 10 seconds long, by which the ratios here are reckoned: 4
 * seconds are 0.4. `show` lets pending promises run before a test goes on, and app states reach
 * the controls through the listeners they registered.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { setCachedNetworkState } from '#/core/network/networkState';
import { notifyPlaybackStarted } from '../audioFocus';
import { useSoundStore } from '../soundStore';
import { FakeVideoPlayer, fakePlayers } from './fakeVideoPlayer.fixture';
import { createVideoControls, type VideoControls } from './videoControls';

const A = { id: 'a', videoUrl: 'a.mp4' };
const B = { id: 'b', videoUrl: 'b.mp4' };

let controls: VideoControls;
let players: FakeVideoPlayer[];
const onPlaying = jest.fn();
const onBroken = jest.fn();

beforeEach(() => {
  // Before the controls are made: their watchdog interval and each `Date.now()` must run on the
  // fake clock.
  jest.useFakeTimers();
  jest.clearAllMocks();
  useSoundStore.setState({ isMuted: false });
  goTo('active');
  const made = fakePlayers();
  players = made.players;
  controls = createVideoControls({ createPlayer: made.createPlayer, onPlaying, onBroken });
});
afterEach(() => {
  controls.release();
  expect(players.every(({ isReleased }) => isReleased)).toBe(true);
  jest.useRealTimers();
});

const state = () => controls.playback.getState();
const shown = () => state().player as unknown as FakeVideoPlayer;
const other = () => players.find((player) => player !== shown());
const show = async (...videos: Parameters<VideoControls['show']>) => {
  controls.show(...videos);
  await jest.advanceTimersByTimeAsync(0);
};

function goTo(appState: AppStateStatus) {
  // First the state, then the listeners: on the way back `play` reads `currentState`, and would
  // leave the player paused if it were still 'background'.
  AppState.currentState = appState;
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(appState);
}

it('loads the next video ahead once the current one plays, and goes on with the same player', async () => {
  FakeVideoPlayer.stuck.add('a.mp4');
  await show(A, 'b.mp4');
  expect(other()?.url).toBeUndefined();

  FakeVideoPlayer.stuck.clear();
  await show(null, null);
  // A new address is needed: for `a.mp4` the slot would hand back the load that is stuck.
  await show({ ...A, videoUrl: 'a2.mp4' }, 'b.mp4');
  const ahead = other();
  expect(ahead).toMatchObject({ url: 'b.mp4', muted: true, playing: false });

  await show(B, null);
  expect(shown()).toBe(ahead);
  expect(ahead).toMatchObject({ loads: 1, muted: false, playing: true });
  expect(other()?.url).toBeUndefined();
});

it('plays with the sound as it is set, from the first moment', async () => {
  useSoundStore.setState({ isMuted: true });
  await show(A, 'b.mp4');
  expect(shown().muted).toBe(true);
  await show(B, null);
  expect(shown().muted).toBe(true);
  useSoundStore.getState().toggleMute();
  expect(shown().muted).toBe(false);
});

it('rests at its end, and then plays from the start, or from where one went meanwhile', async () => {
  await show(A, null);
  shown().reach(10);
  expect(state()).toMatchObject({ isPlaying: false, progress: 1 });
  controls.togglePlay();
  expect(shown()).toMatchObject({ currentTime: 0, playing: true });

  shown().reach(10);
  // A seek takes back the end without starting anything, so the next press goes on from 0.5 × 10 =
  // 5 seconds, not from 0.
  controls.seekToRatio(0.5);
  expect(state()).toMatchObject({ isPlaying: false, progress: 0.5 });
  expect(shown().playing).toBe(false);
  controls.togglePlay();
  expect(shown()).toMatchObject({ currentTime: 5, playing: true });
});

it('holds the chosen place until the player has come there, or doesn’t', async () => {
  await show(A, null);
  controls.seekToRatio(0.8);
  // 1 is far from the 8 seconds sought, so this time is ignored; 8.25 lies within the tolerance of
  // 0.4 and counts as arrived.
  shown().reach(1);
  expect(state().progress).toBe(0.8);
  shown().reach(8.25);
  expect(state().progress).toBe(0.825);

  controls.seekToRatio(0.2);
  // Past the 1500 ms allowed for a seek: the player's own time counts again, though 8.5 is nowhere
  // near 2.
  jest.advanceTimersByTime(1600);
  shown().reach(8.5);
  expect(state().progress).toBe(0.85);
});

// The last value says whether it plays again by itself on return. Leaving the app stops the player
// but keeps `isPlaying`; a start elsewhere clears that too.
it.each([
  ['music starts', () => notifyPlaybackStarted('music'), false],
  ['a video starts elsewhere', () => notifyPlaybackStarted('video'), false],
  ['the app is left', () => goTo('background'), true],
])('pauses when %s', async (_, happen, goesOn) => {
  await show(A, null);
  happen();
  expect(shown().playing).toBe(false);
  goTo('active');
  expect(shown().playing).toBe(goesOn);
  if (!goesOn) controls.togglePlay();
  expect(shown().playing).toBe(true);
});

it('a video that arrives while the app is away waits for it', async () => {
  goTo('background');
  await show(A, null);
  expect(shown().playing).toBe(false);
  // The watchdog moves `movedAt` along while the app is away, so this minute isn't a stall.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(onBroken).not.toHaveBeenCalled();
  goTo('active');
  expect(shown().playing).toBe(true);
});

it('without a connection it waits at its place, and goes on there', async () => {
  await show(A, null);
  shown().reach(4);
  setCachedNetworkState({ isOnline: false });
  shown().status = 'error';
  shown().emit('statusChange', { status: 'error' });
  // Beyond the 15 seconds of a stall, but a failure without a connection holds the run up and
  // isn't reported.
  await jest.advanceTimersByTimeAsync(20_000);
  expect(state()).toMatchObject({ isPlaying: true, isBuffering: true, progress: 0.4 });
  setCachedNetworkState({ isOnline: true });
  await jest.advanceTimersByTimeAsync(0);
  expect(shown()).toMatchObject({ loads: 2, playing: true, currentTime: 4 });
  expect(onBroken).not.toHaveBeenCalled();
});

it('tells of a broken video at once, of one that stands still after 15 seconds, and of each once', async () => {
  FakeVideoPlayer.broken.add('a.mp4');
  await show(A, null);
  expect(onBroken).toHaveBeenCalledWith('a', false);
  shown().emit('statusChange', { status: 'error' });
  expect(onBroken).toHaveBeenCalledTimes(1);

  FakeVideoPlayer.stuck.add('b.mp4');
  await show(B, null);
  await jest.advanceTimersByTimeAsync(1000);
  expect(state().isBuffering).toBe(true);
  // 14.5 seconds by now; the next second takes in the check at 15.
  await jest.advanceTimersByTimeAsync(13_500);
  expect(onBroken).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1000);
  expect(onBroken).toHaveBeenLastCalledWith('b', true);
  expect(onPlaying).not.toHaveBeenCalled();
  expect(state()).toMatchObject({ isPlaying: false, isBuffering: false });
});

it('a broken video is loaded anew when its address comes again', async () => {
  FakeVideoPlayer.broken.add('a.mp4');
  await show(A, null);
  FakeVideoPlayer.broken.clear();
  // `show` passes over the same id and address, so a null address comes between, as when the queue
  // asks for a new one.
  await show({ ...A, videoUrl: null }, null);
  await show(A, null);
  expect(shown()).toMatchObject({ loads: 2, playing: true });

  // From an address that has run out to a new one, in the middle.
  shown().reach(6);
  await show({ ...A, videoUrl: null }, null);
  await show({ ...A, videoUrl: 'a2.mp4' }, null);
  expect(shown()).toMatchObject({ currentTime: 6, playing: true });
});

it('a video that breaks off while it is paused stays so, and is loaded anew with the next press', async () => {
  await show(A, null);
  shown().reach(4);
  controls.togglePlay();
  shown().status = 'error';
  shown().emit('statusChange', { status: 'error' });
  expect(onBroken).not.toHaveBeenCalled();
  controls.togglePlay();
  await jest.advanceTimersByTimeAsync(0);
  expect(shown()).toMatchObject({ loads: 2, playing: true, currentTime: 4 });

  controls.togglePlay();
  FakeVideoPlayer.broken.add('a.mp4');
  shown().emit('statusChange', { status: 'error' });
  // The press sets `isPlaying` before it loads, so this time the refusal is reported, unlike the
  // failure during the pause.
  controls.togglePlay();
  await jest.advanceTimersByTimeAsync(0);
  expect(onBroken).toHaveBeenCalledWith('a', false);
});

it('what somebody else has paused is paused, not broken', async () => {
  await show(A, null);
  shown().pause();
  // The watchdog finds a ready player that doesn't play and has stood for 750 ms or more, and
  // turns that into a pause.
  await jest.advanceTimersByTimeAsync(20_000);
  expect(state().isPlaying).toBe(false);
  expect(onBroken).not.toHaveBeenCalled();
});

it('a stall doesn’t count while somebody drags', async () => {
  await show(A, null);
  shown().reach(2);
  controls.setIsScrubbing(true);
  shown().reach(3);
  expect(state().progress).toBe(0.2);
  shown().status = 'loading';
  // Each check during a drag sets `movedAt` anew, so the 20 seconds don't add up to a stall.
  await jest.advanceTimersByTimeAsync(20_000);
  expect(onBroken).not.toHaveBeenCalled();
});
