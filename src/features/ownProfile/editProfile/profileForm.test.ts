import { getFirstFieldError, validateEditProfileForm } from './profileForm';

const GOOD = { username: 'maren', displayName: 'Maren', location: 'Aarhus', bio: 'Songs', link: '' };

test.each([
  ['all is well', {}, undefined],
  ['blank username', { username: ' ' }, 'usernameRequired'],
  ['the uppermost counts', { displayName: '', bio: '' }, 'displayNameRequired'],
  ['no place', { location: '' }, 'locationRequired'],
  ['bio from the server is too long', { bio: 'a'.repeat(151) }, 'bioMax'],
  ['no host', { link: 'marenskov' }, 'linkInvalid'],
  ['words', { link: 'my site.dk' }, 'linkInvalid'],
  ['one letter at the end', { link: 'a.b' }, 'linkInvalid'],
  ['host', { link: 'marenskov.dk' }, undefined],
  ['all parts', { link: 'HTTPS://www.blåbær.dk:8080/songs?id=1' }, undefined],
])('%s', (_, changes, error) => {
  const fields = { ...GOOD, ...changes };
  const errors = validateEditProfileForm({ fields, isLocationChanged: true, hasPublicPage: true });
  expect(getFirstFieldError(errors)).toBe(error);
});

test('a fan has no bio, and a place that was never told may stay so', () => {
  const fields = { ...GOOD, location: '', bio: '', link: 'no link' };
  expect(validateEditProfileForm({ fields, isLocationChanged: false, hasPublicPage: false })).toEqual({});
});
