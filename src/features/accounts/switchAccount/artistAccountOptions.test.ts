import { getArtistAccounts } from './artistAccountOptions';

const artist = (id: string, email: string | null, username = id, fullName = '') => ({
  id,
  email,
  username,
  fullName,
  profilePicture: null,
});

const ARTISTS = [
  artist('one', ' Rasmus@Artist.test', '@storm', ' Stormelg '),
  artist('two', 'rasmus@artist.test', 'abc'),
  artist('three', 'rasmus@artist.test', ''),
  artist('stranger', null),
];

test('the profiles with the person’s address are theirs, however it is written', () => {
  const accounts = getArtistAccounts(ARTISTS, 'rasmus@artist.test ');
  expect(accounts.map(({ id, name, handle }) => [id, name, handle])).toEqual([
    ['one', 'Stormelg', '@storm'],
    ['two', 'abc', '@abc'],
    ['three', 'Artist', '@artist'],
  ]);
});

test.each([undefined, '', ' '])('the address %j is nobody’s', (email) => {
  expect(getArtistAccounts(ARTISTS, email)).toEqual([]);
});
