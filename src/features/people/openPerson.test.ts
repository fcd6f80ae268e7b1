import { getSelectedArtist } from '../profiles/selectedArtist';
import { navigateProfileByRole, profileFieldsByRole } from './openPerson';

test.each([
  ['ARTIST', 'p1', { artistId: 'p1' }],
  ['B2B', 'p1', { brandId: 'p1' }],
  ['Brand', 'p1', { brandId: 'p1' }],
  ['fan', 'p1', {}],
  [undefined, 'p1', {}],
  ['artist', '', {}],
])('the role %s with the profile %j', (role, profileId, fields) => {
  expect(profileFieldsByRole(role, profileId)).toEqual(fields);
});

test('artists and brands have a page, anybody else a sheet', () => {
  const fan = { id: 'p1', username: 'freja', displayName: 'Freja', avatar: 1 };
  const press = (fields: object) => {
    const router = { push: jest.fn() };
    const openSheet = jest.fn();
    navigateProfileByRole(router, { ...fan, ...fields }, openSheet);
    return router.push.mock.calls[0]?.[0].pathname ?? openSheet.mock.calls[0]?.[0];
  };
  expect(press({ artistId: 'p1', brandId: 'p1' })).toBe('/artist-profile');
  expect(getSelectedArtist('p1')).toEqual({ id: 'p1', name: 'Freja', avatar: 1 });
  expect(press({ brandId: 'p1' })).toBe('/brand-profile');
  expect(press({})).toEqual(fan);
});
