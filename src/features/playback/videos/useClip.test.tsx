/*
 * Walks one muted clip through the app going away and coming back, first in front and then under
 * another screen. The app's state reaches the hook through the listeners it has registered, the
 * screen's through `InFront`.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { InFront } from '#/core/navigation/inFront';
import { createVideoPlayer } from '#/platform/videoPlayer';
import { fakePlayers } from './fakeVideoPlayer.fixture';
import { useClip } from './useClip';

jest.mock('#/platform/videoPlayer');

it('a silent clip goes on when one comes back to it, but not below another screen', async () => {
  const { players, createPlayer } = fakePlayers();
  jest.mocked(createVideoPlayer).mockImplementation(createPlayer);
  const goTo = (state: AppStateStatus) => {
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
  };
  // The wrapper reads this when it renders, so a change takes effect with the next `rerender`.
  let isCovered = false;
  const wrapper = ({ children }: { children: ReactNode }) => <InFront when={!isCovered}>{children}</InFront>;
  const clip = await renderHook(() => useClip('a.mp4', { plays: true, isMuted: true, loops: true }), {
    wrapper,
  });
  const isPlaying = () => players[0]?.playing;
  expect(isPlaying()).toBe(true);
  goTo('background');
  expect(isPlaying()).toBe(false);
  goTo('active');
  expect(isPlaying()).toBe(true);

  isCovered = true;
  await clip.rerender({});
  goTo('background');
  goTo('active');
  expect(isPlaying()).toBe(false);
  // No app event follows here: the change of `isInFront` alone starts it again.
  isCovered = false;
  await clip.rerender({});
  expect(isPlaying()).toBe(true);
});
