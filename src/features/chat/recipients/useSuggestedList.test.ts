/*
 * Checks which names an artist is listed under when one or both are blank, and that a blank
 * picture counts as none.
 */
import { toSuggestedArtists } from './useSuggestedList';

/**
 * The spaces are deliberate: the expected names have none, so trimming is tested in passing.
 */
const artist = {
  id: 'luna',
  username: ' luna ',
  fullName: ' Luna Ek ',
  email: 'luna@artist.test',
  profilePicture: ' ',
};

test.each([
  ['both names', {}, [['luna', 'Luna Ek']]],
  ['only a username', { fullName: ' ' }, [['luna', 'luna']]],
  ['only a full name', { username: '' }, [['Luna Ek', 'Luna Ek']]],
  ['no name', { username: '', fullName: ' ' }, []],
])('an artist with %s is listed as %j', (_, change, names) => {
  const listed = toSuggestedArtists([{ ...artist, ...change }]);
  expect(listed.map(({ username, displayName }) => [username, displayName])).toEqual(names);
  expect(listed.some(({ avatarUri }) => avatarUri !== undefined)).toBe(false);
});
