import { createAlbum, getAlbumById, updateAlbum } from '#/features/catalogue/albums/service';
import { uploadAudioMedia, uploadPublicImageResult } from '#/features/media/uploads/service';
import { moveTrack, trackFromSound } from './albumTracks';
import { type AlbumForm, albumUpload, EMPTY_ALBUM, loadAlbumForm } from './albumUpload';

jest.mock('#/features/catalogue/albums/service');
jest.mock('#/features/media/uploads/service');

const sound = (name: string) => ({
  uri: `file:///${name}.wav`,
  mimeType: 'audio/wav',
  filename: `${name}.wav`,
});
const tracks = ['a', 'b', 'c', 'd'].map((name) => trackFromSound(sound(name)));
const artwork = { uri: 'file:///a.jpg', mimeType: 'image/jpeg', filename: 'a.jpg' };
const ALBUM: AlbumForm = { ...EMPTY_ALBUM, title: 'Album', genreId: 'folk', artwork, tracks };

/** `arrivedId`: a first try whose answer was lost has made this album. */
async function send(form: AlbumForm, itemId: string | null = null, arrivedId?: string) {
  const progress: number[] = [];
  const upload = albumUpload.upload({
    profileId: 'profile',
    itemId,
    form,
    onProgress: (fraction) => progress.push(fraction),
    send: (request) => request(arrivedId),
  });
  const error = await upload.then(
    () => null,
    ({ message }: Error) => message,
  );
  return { error, progress };
}
const uploaded = () => jest.mocked(uploadAudioMedia).mock.calls.map(([{ filename }]) => filename);

beforeEach(() => {
  jest.mocked(uploadPublicImageResult).mockResolvedValue({ key: 'a.jpg', publicUrl: '' });
  jest.mocked(uploadAudioMedia).mockImplementation(async ({ filename }) => ({
    mediaId: filename,
    objectKey: '',
  }));
});
afterEach(() => jest.clearAllMocks());

test('an album that broke off goes on where it stopped, in whatever order its tracks are by then', async () => {
  jest
    .mocked(uploadAudioMedia)
    .mockResolvedValueOnce({ mediaId: 'a.wav', objectKey: '' })
    .mockResolvedValueOnce({ mediaId: 'b.wav', objectKey: '' })
    .mockRejectedValueOnce(new Error('UPLOAD_FAILED'));
  const first = await send(ALBUM);
  expect(first.error).toBe('UPLOAD_FAILED');
  expect(first.progress.at(-1)).toBeCloseTo(0.6);
  expect(createAlbum).not.toHaveBeenCalled();

  jest.mocked(uploadAudioMedia).mockClear();
  const second = await send({ ...ALBUM, tracks: moveTrack(tracks, 0, 1) });
  expect(second).toMatchObject({ error: null });
  expect(second.progress[0]).toBeCloseTo(0.6);
  expect(uploaded()).toEqual(['c.wav', 'd.wav']);
  const sent = jest.mocked(createAlbum).mock.calls[0]?.[0].tracks;
  expect(sent?.map(({ mediaId }) => mediaId)).toEqual(['b.wav', 'a.wav', 'c.wav', 'd.wav']);
});

test.each([
  ['that is changed', 'album', undefined],
  ['that had arrived though nobody knew', null, 'album'],
])('the tracks of an album %s come out with it', async (_, itemId, arrivedId) => {
  await send(ALBUM, itemId, arrivedId);
  const [id, , { tracks: sent }] = jest.mocked(updateAlbum).mock.calls[0] ?? ['', '', {}];
  expect(id).toBe('album');
  expect(sent?.map(({ isPublished }) => isPublished)).toEqual(tracks.map(() => true));
});

test('nothing of an exclusive album is uploaded for everybody', async () => {
  await send({ ...ALBUM, isExclusive: true });
  const visibilities = jest.mocked(uploadAudioMedia).mock.calls.map(([, , options]) => options?.visibility);
  expect(new Set(visibilities)).toEqual(new Set(['SUBSCRIBERS']));
  expect(jest.mocked(createAlbum).mock.calls[0]?.[0].tracks.every(({ isExclusive }) => isExclusive)).toBe(
    true,
  );
});

test.each([
  ['what its own switch made exclusive goes public with it', true, [false, false]],
  ['of a public album, the exclusive tracks stay', false, [true, false]],
])('the form of an album: %s', async (_, isExclusive, switches) => {
  const albumSongs = [true, isExclusive].map((isOn) => ({ title: '', isExclusive: isOn }));
  const album = { profileId: 'profile', isExclusive, albumSongs };
  jest.mocked(getAlbumById).mockResolvedValue(album as never);
  const form = await loadAlbumForm('album', 'profile');
  expect(form?.tracks.map((track) => track.isExclusive)).toEqual(switches);
});

test.each([
  ['Maren Skov', ''],
  [null, undefined],
])(
  'the main artists of an album, which were %j, are taken away only when there are some',
  async (mainArtists, sent) => {
    const album = { profileId: 'profile', title: 'Album', genreId: 'folk', mainArtists, albumSongs: [] };
    jest.mocked(getAlbumById).mockResolvedValue(album as never);
    const form = await loadAlbumForm('album', 'profile');
    await send({ ...EMPTY_ALBUM, ...form, mainArtist: '' }, 'album');
    expect(jest.mocked(updateAlbum).mock.calls[0]?.[2].mainArtists).toBe(sent);
  },
);
