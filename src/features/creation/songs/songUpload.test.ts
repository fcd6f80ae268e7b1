import { getSongsByArtist } from '#/features/catalogue/songs/service';
import { EMPTY_SONG, songUpload } from './songUpload';

jest.mock('#/features/catalogue/songs/service');

test('what has arrived is this song only as long as its sound is the same: that can’t be changed', async () => {
  jest.mocked(getSongsByArtist).mockResolvedValue([{ id: 'song', mediaId: 'medium' }] as never);
  const sent = { mediaId: 'medium', soundUri: 'file:///a.wav' };
  const find = (name: string) => {
    const sound = { uri: `file:///${name}.wav`, mimeType: 'audio/wav', filename: '' };
    return songUpload.findArrived(sent, { ...EMPTY_SONG, title: 'Another title', sound }, 'profile');
  };
  expect(await find('a')).toBe('song');
  expect(await find('b')).toBeUndefined();
});
