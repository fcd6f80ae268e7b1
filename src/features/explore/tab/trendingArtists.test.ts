import { joinArtists } from './trendingArtists';

const artist = (id: string) => ({
  id,
  username: id,
  fullName: id.toUpperCase(),
  email: null,
  profilePicture: null,
});
const trending = (id: string) => ({
  ...artist(id),
  userId: `user ${id}`,
  profilePictureUrl: null,
  isTrending: true,
});

test('each artist once, those who trend first, fifteen at most', () => {
  const others = ['b', ...Array.from('cdefghijklmnopqrst')].map(artist);
  const artists = joinArtists([trending('z'), trending('b')], others);
  expect(artists.map(({ id }) => id).join('')).toBe('zbcdefghijklmno');
  expect(artists[1]).toMatchObject({ userId: 'user b', name: 'B' });
});
