import { act, render, screen } from '@testing-library/react-native';
import { useMiniPlayer } from '#/features/playback/useMiniPlayer';
import { notice } from '../notification.fixture';
import { ActivityItem } from './ActivityItem';

test('a pressed song says in its row that it is on its way', () => {
  const song = notice({ type: 'song', contentType: 'song', contentId: 'a', data: { artistId: 'juno' } });
  render(<ActivityItem notification={song} picture={null} onPress={() => {}} />);
  const awaitSong = (awaitedSongId: string | null) => act(() => useMiniPlayer.setState({ awaitedSongId }));
  awaitSong('another');
  expect(screen.queryByLabelText('Loading…')).toBeNull();
  awaitSong('a');
  expect(screen.getByLabelText('Loading…')).toBeTruthy();
  awaitSong(null);
});

test('a sentence of the server that begins with an Arabic name runs from the left, too', () => {
  const poll = notice({ title: 'شيرين', message: 'شيرين’s poll ends' });
  render(<ActivityItem notification={poll} picture={null} onPress={() => {}} />);
  expect(screen.getByText('\u200eشيرين’s poll ends')).toBeTruthy();
});
