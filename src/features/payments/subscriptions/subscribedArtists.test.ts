import { queryClient } from '#/core/query/queryClient';
import { clearPersonsData } from '#/core/session/personLeaves';
import { feedKeys } from '#/features/catalogue/feedPosts/records';
import { isArtistSubscribed, replaceSubscribedArtists, setArtistSubscribed } from './subscribedArtists';

const LUNA = { name: 'Luna', id: 'profile-luna' };
const NAMESAKE = 'profile-other-luna';

beforeEach(() => clearPersonsData('anna'));
afterEach(() => queryClient.clear());

it.each([
  ['the artist by id', [LUNA], 'Luna', 'profile-luna', true],
  ['the artist under a new name', [LUNA], 'Luna Vale', 'profile-luna', true],
  ['a namesake', [LUNA], 'Luna', NAMESAKE, false],
  ['an artist whose id is unknown', [LUNA], ' LUNA ', undefined, true],
  ['an artist whose subscription came without an id', [{ name: 'luna' }], 'Luna', 'profile-luna', true],
  ['the namesake of one who got an id later', [{ name: 'Luna' }, LUNA], 'Luna', NAMESAKE, false],
  ['the namesake of one who had an id first', [LUNA, { name: 'Luna' }], 'Luna', NAMESAKE, false],
  ['an artist without a name', [{ name: '  ' }, LUNA], '', undefined, false],
])('%s', (_who, subscribed, name, id, isOpen) => {
  replaceSubscribedArtists(subscribed, Date.now());
  expect(isArtistSubscribed(name, id)).toBe(isOpen);
});

it('cancels one of two namesakes', () => {
  replaceSubscribedArtists([LUNA, { name: 'Luna', id: NAMESAKE }], Date.now());
  setArtistSubscribed('Luna', false, { id: NAMESAKE });
  expect([isArtistSubscribed('Luna', LUNA.id), isArtistSubscribed('Luna', NAMESAKE)]).toEqual([true, false]);
});

it('keeps what was subscribed and cancelled while the server answered', () => {
  setArtistSubscribed('Early', true, { id: 'early' });
  const askedAt = Date.now() + 1;
  jest.useFakeTimers({ now: askedAt });
  setArtistSubscribed('Luna', false, { id: LUNA.id });
  setArtistSubscribed('Nova', true, { id: 'nova' });
  jest.useRealTimers();

  replaceSubscribedArtists([LUNA, { name: 'Sol', id: 'sol' }], askedAt);

  const names = ['Early', 'Luna', 'Nova', 'Sol'];
  expect(names.filter((name) => isArtistSubscribed(name))).toEqual(['Nova', 'Sol']);
});

it('locks everything again when the person leaves', async () => {
  setArtistSubscribed('Luna', true, { id: LUNA.id });
  await clearPersonsData('anna');
  expect(isArtistSubscribed('Luna', LUNA.id)).toBe(false);
  // Nor does a change of the former person come back with the next one's answer.
  replaceSubscribedArtists([], 0);
  expect(isArtistSubscribed('Luna', LUNA.id)).toBe(false);
});

it('asks for the feed again when its answer is older than the change', () => {
  const key = feedKeys.posts(null, 'discover');
  const isStale = () => queryClient.getQueryState(key)?.isInvalidated;
  queryClient.setQueryData(key, {}, { updatedAt: 1000 });

  // The first answer of a run only says what the feed's knew already.
  replaceSubscribedArtists([LUNA], 1100);
  expect(isStale()).toBe(false);
  setArtistSubscribed('Luna', true, { id: LUNA.id });
  expect(isStale()).toBe(false);
  replaceSubscribedArtists([LUNA, { name: 'Sol', id: 'sol' }], 900);
  expect(isStale()).toBe(false);
  setArtistSubscribed('Luna', false, { id: LUNA.id });
  expect(isStale()).toBe(true);
});
