/*
 * Seeds a whole database, gathers the file keys its records mention and looks each one up in the
 * object store.
 */
import { ObjectStore } from '../media/objectStore';
import { seededDatabase } from './seed';

test('every file that the seed names is there', () => {
  const { profiles, posts, songs, albums, videos, events, competitions, pitches, pitchApplications, media } =
    seededDatabase();
  const files = [
    ...Array.from(profiles, ({ picture }) => picture),
    ...Array.from(posts, ({ images }) => images).flat(),
    ...Array.from([...songs, ...albums], ({ artwork }) => artwork),
    ...Array.from([...videos, ...events, ...competitions, ...pitches], ({ cover }) => cover),
    ...Array.from(pitchApplications, ({ attachments }) => attachments).flat(),
    ...Array.from(media, ({ key }) => key),
  ].filter((file) => file !== null);
  const objects = new ObjectStore(Buffer.from('any key'));
  // Comparing the missing keys with an empty list makes a failure print which files are lacking.
  expect(files.filter((key) => !objects.get(key))).toEqual([]);
});
