import { AppState, type AppStateStatus } from 'react-native';
import { setCachedNetworkState } from '#/core/network/networkState';
import { queryClient } from '#/core/query/queryClient';
import { notifyPlaybackStarted, subscribeToPlaybackStarted } from '../audioFocus';
import { useSoundStore } from '../soundStore';
import { useMiniPlayer } from '../useMiniPlayer';
import { playCardVideo } from './cardVideo';
import { FakeVideoPlayer, fakePlayers } from './fakeVideoPlayer.fixture';

const heard: string[] = [];
const onHitch = jest.fn();
let stopListening: () => void;
let stop: () => void;
let player: FakeVideoPlayer;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  heard.length = 0;
  stopListening = subscribeToPlaybackStarted((kind) => heard.push(kind));
  useSoundStore.setState({ isMuted: true });
  AppState.currentState = 'active';
});
afterEach(() => {
  stop();
  stopListening();
  jest.useRealTimers();
});

async function start() {
  const { players, createPlayer } = fakePlayers();
  stop = playCardVideo(createPlayer(), { id: 'v', url: 'v.mp4', onHitch });
  player = players[0] as FakeVideoPlayer;
  await jest.advanceTimersByTimeAsync(0);
}

function goTo(appState: AppStateStatus) {
  AppState.currentState = appState;
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(appState);
}

it('plays on silently beside the music', async () => {
  await start();
  notifyPlaybackStarted('music');
  expect(player).toMatchObject({ playing: true, muted: true, loop: true });
  expect(heard).toEqual(['music']);
});

it('takes the sound when it is switched on, and gives it back to the music', async () => {
  await start();
  useSoundStore.getState().toggleMute();
  expect(heard).toEqual(['video']);
  notifyPlaybackStarted('music');
  expect(player.playing).toBe(false);

  // Coming back to the app takes nothing from the music.
  goTo('background');
  goTo('active');
  expect(player.playing).toBe(false);
  useSoundStore.getState().toggleMute();
  expect(player).toMatchObject({ playing: true, muted: true });
});

it('takes nothing from the music when it was only covered', async () => {
  await start();
  stop();
  useSoundStore.setState({ isMuted: false });
  useMiniPlayer.setState({ isPlaying: true });
  await start();
  expect([player.playing, heard]).toEqual([false, []]);
  useMiniPlayer.setState({ isPlaying: false });
  stop();
  await start();
  expect(player.playing).toBe(true);
});

it('waits while the app is away', async () => {
  await start();
  player.reach(3);
  goTo('background');
  expect(player.playing).toBe(false);
  goTo('active');
  expect(player).toMatchObject({ playing: true, currentTime: 3 });
});

it('gives way also when the phone has paused it just before', async () => {
  await start();
  useSoundStore.getState().toggleMute();
  player.pause();
  notifyPlaybackStarted('music');
  goTo('background');
  goTo('active');
  expect(player.playing).toBe(false);
});

it('is loaded anew when the connection is back', async () => {
  await start();
  setCachedNetworkState({ isOnline: false });
  player.pause();
  player.status = 'error';
  player.emit('statusChange', { status: 'error' });
  setCachedNetworkState({ isOnline: true });
  await jest.advanceTimersByTimeAsync(0);
  expect(player).toMatchObject({ loads: 2, playing: true });
});

it('shows that it loads only when that takes long, also in the middle', async () => {
  const { createPlayer } = fakePlayers();
  FakeVideoPlayer.stuck.add('slow.mp4');
  stop = playCardVideo(createPlayer(), { id: 'v', url: 'slow.mp4', onHitch });
  await jest.advanceTimersByTimeAsync(700);
  expect(onHitch).not.toHaveBeenCalledWith('waiting');
  await jest.advanceTimersByTimeAsync(100);
  expect(onHitch).toHaveBeenLastCalledWith('waiting');

  stop();
  await start();
  player.emit('statusChange', { status: 'loading' });
  await jest.advanceTimersByTimeAsync(700);
  expect(onHitch).toHaveBeenLastCalledWith(null);
  await jest.advanceTimersByTimeAsync(100);
  expect(onHitch).toHaveBeenLastCalledWith('waiting');
});

it('whose address has run out says so, and asks for another one', async () => {
  const { players, createPlayer } = fakePlayers();
  const url = 'v.mp4?signature=old';
  queryClient.setQueryData(['feed'], [{ url }]);
  stop = playCardVideo(createPlayer(), { id: 'v', url, onHitch });
  players[0]?.emit('statusChange', { status: 'error' });
  expect(onHitch).toHaveBeenLastCalledWith('failed');
  expect(queryClient.getQueryState(['feed'])?.isInvalidated).toBe(true);
});
