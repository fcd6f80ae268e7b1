import { FALLBACK_ARTIST_AVATAR } from '#/core/images/artistPicture';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { buildHandle, formatUserHandle } from '#/features/profiles/handles';
import { isSameArtist } from '#/features/profiles/isSameArtist';
import {
  buildOwnerArtistProfile,
  getMockArtistProfile,
  getProfileWebsiteInfo,
  toArtistView,
} from './artistProfileView';

it.each([
  [' HTTPS://Luna.example/a ', 'luna.example/a', 'https://luna.example/a'],
  ['luna.example', 'luna.example', 'https://luna.example/'],
  ['https://luna.example@other.example/', 'other.example', 'https://other.example/'],
  ['javascript:alert(1)', '', ''],
  [' ', '', ''],
  [undefined, '', ''],
])('the website %p is shown as %p and opens %p', (link, websiteDisplay, websiteUrl) => {
  expect(getProfileWebsiteInfo(link)).toEqual({ websiteDisplay, websiteUrl });
});

it('fills gaps of the own profile with what was given at set-up', () => {
  expect(buildOwnerArtistProfile()).toMatchObject({
    name: 'Artist',
    avatar: FALLBACK_ARTIST_AVATAR,
    handle: '',
    followersCount: '–',
  });
  const profile = { id: 'luna', fullName: ' ', username: '@luna', profilePicture: ' ', bio: '' };
  expect(
    buildOwnerArtistProfile(profile, { avatarUrl: 'https://m.example/a.jpg', bio: ' Hi ' }),
  ).toMatchObject({
    profileId: 'luna',
    name: 'luna',
    handle: '@luna',
    avatar: { uri: 'https://m.example/a.jpg' },
    bio: 'Hi',
  });
});

it('shows an artist of whom only the name is known, then what the profile tells', () => {
  const known = getMockArtistProfile({ name: ' Luna  Vale ' });
  expect(known).toMatchObject({
    name: 'Luna  Vale',
    handle: '',
    avatar: SHIPPED_PICTURES.noProfilePicture,
    isVerified: false,
  });
  expect(toArtistView({ fullName: '', username: 'luna' }, { ...known, isVerified: true })).toMatchObject({
    name: 'Luna  Vale',
    handle: '@luna',
    isVerified: true,
  });
});

it.each([
  ['another spelling of the full name', ' luna   VALE ', { fullName: 'Luna Vale' }, undefined, true],
  ['a hyphenated full name', 'Luna Vale', { fullName: 'Luna-Vale' }, undefined, true],
  ['a hyphenated username', 'Luna Vale', { username: '@luna-vale' }, undefined, true],
  ['a hyphenated name for a username with a blank', 'luna-vale', { username: 'luna vale' }, undefined, false],
  ['no name at all', ' ', { fullName: '', username: '' }, undefined, false],
  ['the same id', 'Anybody', { profileId: 'luna' }, 'luna', true],
  ['a namesake', 'Luna', { profileId: 'luna', fullName: 'Luna' }, 'other-luna', false],
])('%s', (_case, name, profile, id, isSame) => {
  expect(isSameArtist(name, profile, id)).toBe(isSame);
});

it.each([
  ['@Luna', '@Luna', '@luna'],
  ['Luna', '@Luna', '@luna'],
  [' @@Luna ', '@ @@Luna ', '@luna'],
  ['@', '', ''],
  [undefined, '', ''],
])('the username %p becomes %p as it is and %p when compared', (username, handle, compared) => {
  expect([buildHandle(username), formatUserHandle(username)]).toEqual([handle, compared]);
});
