/*
 * Checks which addresses count as complete locations, and how a name's ending and a stated type
 * together settle what kind of file it is.
 */
import { guessMimeFromUri, normalizeVideoMimeType, toJpegFilename } from './fileTypes';
import { toFileUri } from './localFiles';

test.each([
  ['file:///a.jpg', 'file:///a.jpg'],
  ['content://media/1', 'content://media/1'],
  ['/data/a.jpg', 'file:///data/a.jpg'],
  ['blob:http://localhost/1', 'blob:http://localhost/1'],
  ['data:image/png;base64,AA', 'data:image/png;base64,AA'],
])('%s lies at %s', (uri, location) => expect(toFileUri(uri)).toBe(location));

test('what a file is follows from its ending', () => {
  // The ending before the `?` counts, so `a.png` in the query doesn't matter.
  expect(guessMimeFromUri('clip.MOV?token=a.png', 'none')).toBe('video/quicktime');
  expect(guessMimeFromUri('photo.heic', 'none')).toBe('none');
  expect(normalizeVideoMimeType(' Video/X-Matroska ', 'a.png')).toBe('video/x-matroska');
  // Without a stated type the name decides: an unknown ending passes as mp4, a picture's throws.
  expect(normalizeVideoMimeType('', 'a.bin')).toBe('video/mp4');
  expect(() => normalizeVideoMimeType('', 'a.webp')).toThrow('UPLOAD_INVALID_VIDEO');
  expect(['photo.png', 'cover', '.hidden'].map(toJpegFilename)).toEqual([
    'photo.jpg',
    'cover.jpg',
    '.hidden.jpg',
  ]);
});
