import { act } from '@testing-library/react-native';
import { router } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { View } from 'react-native';
import { signIn } from '#/core/testing/session';
import { NotificationClickScreen } from './NotificationClickScreen';
import { useMiniPlayer } from './useMiniPlayer';

const Screen = () => <View />;
const ROUTES = {
  feed: Screen,
  settings: Screen,
  'sign-up': Screen,
  'notification.click': NotificationClickScreen,
};
const song = { title: 'Koldt vand', artist: 'Juno Brask', cover: 0 };

afterEach(() => act(() => useMiniPlayer.getState().dismiss()));

test('the notification leads to the player, over the screen from before', () => {
  signIn();
  const app = renderRouter(ROUTES, { initialUrl: '/feed' });
  act(() => router.push('/settings'));
  act(() => useMiniPlayer.setState({ currentSong: song }));
  act(() => router.push('/notification.click'));
  expect(useMiniPlayer.getState().isFullPlayerOpen).toBe(true);
  expect(app.getPathname()).toBe('/settings');
});

test('without music or a screen from before, it leads to the feed', () => {
  signIn();
  const app = renderRouter(ROUTES, { initialUrl: '/notification.click' });
  expect(useMiniPlayer.getState().isFullPlayerOpen).toBe(false);
  expect(app.getPathname()).toBe('/feed');
});
