import { act, renderHook } from '@testing-library/react-native';
import { AppError } from '#/core/api/appError';
import { useNotice } from '#/core/notices/noticeStore';
import { clearPersonsData } from '#/core/session/personLeaves';
import type { AlbumDetailTrack, AlbumDetailUI } from '#/features/catalogue/albums/records';
import { getShuffledAlbumTrackIds } from '../player/albumShuffle';
import { getPlayAlbumLists } from '../player/service';
import { useMiniPlayer } from '../useMiniPlayer';
import { useAlbumPlayback } from './useAlbumPlayback';

jest.mock('../player/service');

const tracks = ['a', 'b', 'c'].map(
  (id) => ({ id, title: id, isLocked: id === 'a', songUrl: `${id}.m4a` }) as AlbumDetailTrack,
);
const loadPlaylist = jest.fn();
const playSong = jest.fn();
const onLockedPress = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  useMiniPlayer.setState({ loadPlaylist, playSong });
});

function open(
  id: string,
  list = tracks,
  isLocked = (track: AlbumDetailTrack) => track.isLocked,
  profileId = 'maren',
) {
  const album = { id, artist: 'Maren', tracks: list } as AlbumDetailUI;
  const options = { album, profileId, isLocked, onLockedPress };
  return renderHook(() => useAlbumPlayback(options)).result;
}

it('plays the first song that the viewer may hear', () => {
  open('plain').current.play();
  expect(loadPlaylist).toHaveBeenCalledWith('b', 'maren', 'plain', false);
});

it('plays a song alone when nobody says whose album it is', () => {
  const album = open('nobody’s', tracks, undefined, '');
  album.current.shuffle();
  album.current.play();
  expect(playSong).toHaveBeenCalledWith(expect.objectContaining({ title: 'b', audioSource: 'b.m4a' }));
  expect(loadPlaylist).not.toHaveBeenCalled();
  expect(getPlayAlbumLists).not.toHaveBeenCalled();
});

it('shuffles what comes next, and plays on from there also when the album is opened again', async () => {
  jest.mocked(getPlayAlbumLists).mockResolvedValue([{ id: 'c' }, { id: 'b' }] as never);
  const album = open('shuffled');
  await act(async () => album.current.shuffle());
  expect(loadPlaylist).not.toHaveBeenCalled();
  // A song that the shuffled order doesn't have comes last.
  expect(album.current.tracks.map(({ id }) => id)).toEqual(['c', 'b', 'a']);
  expect(getShuffledAlbumTrackIds('shuffled')).toEqual(['c', 'b']);

  open('shuffled').current.play();
  expect(loadPlaylist).toHaveBeenCalledWith('c', 'maren', 'shuffled', true);
});

it('a shuffle that fails says so, but not to whoever comes after a sign-out', async () => {
  const failure = new AppError({ message: 'Not now.', code: 'REFUSED' });
  jest.mocked(getPlayAlbumLists).mockRejectedValueOnce(failure);
  const album = open('failing');
  await act(async () => album.current.shuffle());
  expect(useNotice.getState().notice).toEqual({ tone: 'error', message: 'Not now.' });

  let fail = (_: Error) => {};
  jest.mocked(getPlayAlbumLists).mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));
  await act(async () => album.current.shuffle());
  await act(() => clearPersonsData('maren'));
  await act(async () => fail(failure));
  expect(useNotice.getState().notice).toBeNull();
});

it('asks to subscribe when all songs are locked, and nobody for an empty album', () => {
  const locked = open('locked', tracks, () => true);
  locked.current.play();
  locked.current.shuffle();
  expect(onLockedPress).toHaveBeenCalledTimes(2);
  const empty = open('empty', []);
  empty.current.play();
  expect(empty.current.isEmpty).toBe(true);
  expect(onLockedPress).toHaveBeenCalledTimes(2);
  expect(loadPlaylist).not.toHaveBeenCalled();
});
