/*
 * Checks that the account id outranks the name, that case and outer spaces don't matter, and that
 * a partial or blank name finds nobody.
 */
import { findArtist } from './findArtist';

/**
 * Both have the same full name, so only `userId` can lead to the second.
 */
const trending = [
  { id: 'synths', userId: 'juno', username: 'junobrask', fullName: 'Juno Brask' },
  { id: 'jazz', userId: 'juno-malmo', username: 'juno.brask.jazz', fullName: 'Juno Brask' },
].map((artist) => ({ ...artist, profilePictureUrl: null, isTrending: true }));
const artists = [
  { id: 'choir', username: 'koboltkor', fullName: 'Kobolt Kor', email: null, profilePicture: null },
];

it.each([
  [{ name: 'Juno Brask', userId: 'juno-malmo' }, 'jazz'],
  [{ name: ' juno brask ' }, 'synths'],
  [{ name: 'KoboltKor', userId: 'nobody' }, 'choir'],
  [{ name: 'Kobolt' }, null],
  [{ name: ' ' }, null],
])('%j is %p', (sought, id) => {
  expect(findArtist(sought, trending, artists)).toBe(id);
});
