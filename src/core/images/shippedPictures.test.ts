/*
 * Checks the lookups between shipped pictures and their names, in both directions.
 */
import { pictureByName, pictureName, SHIPPED_PICTURES } from './shippedPictures';

test('every shipped picture comes back from its name', () => {
  for (const [name, picture] of Object.entries(SHIPPED_PICTURES)) {
    expect(picture).toBeTruthy();
    // The first name with the same handle wins, so two names for one picture would fail here.
    expect(pictureName(picture)).toBe(name);
    expect(pictureByName(name)).toBe(picture);
  }
});

test.each([undefined, null, '', 0, 4711, { uri: 'https://example.org/artist1.jpg' }])(
  '%p is no shipped picture',
  (picture) => {
    expect(pictureName(picture)).toBeUndefined();
  },
);

test('a name of another build gives no picture', () => {
  expect(pictureByName('artist99')).toBeUndefined();
  // Each object inherits `toString`; only own names count.
  expect(pictureByName('toString')).toBeUndefined();
});
