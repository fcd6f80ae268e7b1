import { getInitialSelection } from './initialSelection';

const genres = ['Jazz', 'Folk', 'Pop'].map((name) => ({ id: name[0] ?? '', name, imageUrl: null }));

test.each([
  ['the draft as it was handed in', { draft: { ids: ['P', 'J'], names: [] }, profileGenres: ['Folk'] }, 'PJ'],
  ['the names of a draft without ids', { draft: { ids: [], names: [' pop', 'Jazz'] } }, 'JP'],
  ['nothing when the draft is empty', { draft: { ids: [], names: [] }, profileGenres: ['Folk'] }, ''],
  ["the profile's genres, as far as they're listed", { profileGenres: ['FOLK ', 'Polka'] }, 'F'],
])('editing begins with %s', (_, known, selected) => {
  expect(getInitialSelection({ genres, ...known })?.join('')).toBe(selected);
});

test('without the list or the profile nobody knows what to begin with', () => {
  expect(getInitialSelection({ genres })).toBeNull();
  expect(getInitialSelection({ genres: [], profileGenres: ['Folk'] })).toBeNull();
});
