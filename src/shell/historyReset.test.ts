import { getHistoryReset } from './historyReset';

const stack = (...names: string[]) =>
  names.map((name, at) => ({ key: `${name}-${at}`, name, params: { at } }));

test.each([
  { entries: ['index', '(auth)/sign-up', 'feed'], focused: 2, kept: ['feed'], index: 0 },
  {
    entries: ['feed', '(onboarding)/genres', 'follow-artist', 'settings/index'],
    focused: 3,
    kept: ['feed', 'settings/index'],
    index: 1,
  },
  { entries: ['index', 'feed', 'likes'], focused: 1, kept: ['feed', 'likes'], index: 0 },
  {
    entries: ['index', '(auth)/sign-up', '(auth)/finish-sign-up'],
    focused: 2,
    kept: ['(auth)/finish-sign-up'],
    index: 0,
  },
  {
    entries: ['(auth)/finish-sign-up', '(onboarding)/notifications', '(onboarding)/personalize'],
    focused: 2,
    kept: ['(onboarding)/notifications', '(onboarding)/personalize'],
    index: 1,
  },
])('leaves $kept of $entries', ({ entries, focused, kept, index }) => {
  const reset = getHistoryReset(stack(...entries), focused);
  expect(reset?.index).toBe(index);
  expect(reset?.routes.map(({ name }) => name)).toEqual(kept);
});

test.each([
  { entries: ['(auth)/artist-sign-up-success', '(auth)/artist-add-phone'], focused: 1 },
  { entries: ['feed', 'artist-profile'], focused: 1 },
  { entries: [], focused: 0 },
])('leaves $entries alone at $focused', ({ entries, focused }) => {
  expect(getHistoryReset(stack(...entries), focused)).toBeNull();
});

test('what is kept keeps its screen and parameters', () => {
  const [, feed] = stack('index', 'feed');
  expect(getHistoryReset(stack('index', 'feed'), 1)?.routes).toEqual([feed]);
});
