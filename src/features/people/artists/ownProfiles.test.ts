import { withoutOwnProfiles } from './ownProfiles';

const names = { username: 'luna', fullName: 'Luna Ek', profilePicture: null };
const me = { id: 'me', email: 'Me@artist.test', role: 'artist', profileId: 'mine' };

test.each([
  ['the profile in use', 'mine', null, false],
  ['another profile of the account', 'my-other', ' me@artist.test', false],
  ['somebody else', 'luna', 'luna@artist.test', true],
  ['somebody whose address is not told', 'luna', null, true],
])('%s', (_, id, email, isListed) => {
  expect(withoutOwnProfiles([{ ...names, id, email }], me)).toHaveLength(isListed ? 1 : 0);
});
