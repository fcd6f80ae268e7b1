/*
 * Drives `useSoundClip` with hand-made players whose status the tests send themselves. Each player
 * made is kept in `players`, so a test can tell whether the hook kept one or made another.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createAudioPlayer } from 'expo-audio';
import { AppState, type AppStateStatus } from 'react-native';
import { useSoundClip } from './useSoundClip';

type Listener = (status: object) => void;

/** As the phone's package makes them: it tells what the test says. */
function makePlayer() {
  let listener: Listener = () => {};
  return {
    // Keeps the hook's listener so that `tell` can call it later, as the package would.
    addListener: (_: string, heard: Listener) => {
      listener = heard;
    },
    play: jest.fn(),
    pause: jest.fn(),
    seekTo: jest.fn(async () => {}),
    remove: jest.fn(),
    release: jest.fn(),
    // Fills in a resting status, so a test names only what differs; `act` lets the hook's state
    // settle before the next check.
    tell: (status: object) =>
      act(() => listener({ playing: false, currentTime: 0, duration: 9, didJustFinish: false, ...status })),
  };
}

const players: ReturnType<typeof makePlayer>[] = [];
/**
 * Set once the hook subscribes to the app's state; calling it plays the part of the phone leaving
 * the app.
 */
let leave: (state: AppStateStatus) => void;

beforeEach(() => {
  players.length = 0;
  jest.mocked(createAudioPlayer).mockImplementation((() => {
    const player = makePlayer();
    players.push(player);
    return player;
  }) as never);
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    leave = listener as typeof leave;
    return { remove: () => {} };
  });
});
afterEach(() => jest.restoreAllMocks());

const start = () => {
  const { result } = renderHook(() => useSoundClip('voice.m4a', () => {}));
  act(() => result.current.toggle());
  return result;
};

// Buffering reports `playing: false`, yet the press still counts as playing until sound has been
// heard. A pause by press keeps the player, so nothing is released.
test('a press counts from the first moment, also when the sound takes long to come', () => {
  const clip = start();
  players[0]?.tell({ isBuffering: true });
  expect(clip.current.isPlaying).toBe(true);
  players[0]?.tell({ playing: true, currentTime: 2 });
  expect(clip.current).toMatchObject({ isPlaying: true, position: 2, duration: 9 });
  act(() => clip.current.toggle());
  expect(clip.current.isPlaying).toBe(false);
  expect(players[0]?.release).not.toHaveBeenCalled();
});

// The last column is the place kept: 4 after a failure or on leaving, but 0 at the end, so that
// the next press starts over.
test.each([
  ['a failure', () => players[0]?.tell({ error: 'No connection', currentTime: 0 }), 4],
  ['the app is left', () => act(() => leave('background')), 4],
  ['its end', () => players[0]?.tell({ didJustFinish: true, currentTime: 9 }), 0],
])('after %s the player is gone, and the next press makes another for the same place', (_, happen, place) => {
  const clip = start();
  players[0]?.tell({ playing: true, currentTime: 4 });
  happen();
  expect(clip.current).toMatchObject({ isPlaying: false, position: place });
  expect(players[0]?.remove).toHaveBeenCalled();
  expect(players[0]?.release).toHaveBeenCalled();

  // Going back along its line starts nothing.
  act(() => clip.current.seek(6));
  // Without a player, `seek` only stores the place; the second player gets it when it is opened.
  expect(players).toHaveLength(1);
  act(() => clip.current.toggle());
  expect(players[1]?.seekTo).toHaveBeenCalledWith(6);
  expect(players[1]?.play).toHaveBeenCalled();
});
