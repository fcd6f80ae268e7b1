import { queryClient } from '#/core/query/queryClient';
import { request } from '#/core/testing/queries';
import { settled } from '#/core/testing/session';
import { feedKeys } from '#/features/catalogue/feedPosts/records';
import { cancelSubscription, refetchMySubscriptions, subscribe } from './queries';
import { isArtistSubscribed, setArtistSubscribed } from './subscribedArtists';

jest.mock('#/core/api/graphql');

const open = (artistName: string, artistProfileId: string) => ({
  artistName,
  artistProfileId,
  hasAccess: true,
});
const LUNA = open('Luna', 'profile-luna');
const NAMESAKE = open('Luna', 'profile-other-luna');

const answer = (subscriptions: object[]) => {
  request.mockResolvedValueOnce({ myArtistSubscriptions: subscriptions });
  return refetchMySubscriptions();
};

it.each([
  ['the artist by id', [LUNA], 'Luna', 'profile-luna', true],
  ['the artist under a new name', [LUNA], 'Luna Vale', 'profile-luna', true],
  ['a namesake', [LUNA], 'Luna', 'profile-other-luna', false],
  ['an artist whose id is unknown', [LUNA], ' LUNA ', undefined, true],
  ['an artist whose invoice is open', [{ ...LUNA, hasAccess: false }], 'Luna', 'profile-luna', false],
  ['an artist without a name', [open('  ', 'nameless'), LUNA], '', undefined, false],
])('%s', async (_who, subscriptions, name, id, isOpen) => {
  await answer(subscriptions);
  expect(isArtistSubscribed(name, id)).toBe(isOpen);
});

it('cancels one of two namesakes', async () => {
  await answer([LUNA, NAMESAKE]);
  setArtistSubscribed('Luna', false, { id: 'profile-other-luna' });
  expect(['profile-luna', 'profile-other-luna'].map((id) => isArtistSubscribed('Luna', id))).toEqual([
    true,
    false,
  ]);
});

it('keeps what was subscribed and cancelled while the server answered', async () => {
  await answer([LUNA]);
  let finish = (_: unknown) => {};
  request.mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
  const late = refetchMySubscriptions();
  await settled();
  setArtistSubscribed('Luna', false, { id: 'profile-luna' });
  setArtistSubscribed('Nova', true, { id: 'nova' });
  finish({ myArtistSubscriptions: [LUNA, open('Sol', 'sol')] });
  await late;
  expect(['Luna', 'Nova', 'Sol'].filter((name) => isArtistSubscribed(name))).toEqual(['Nova']);
});

it('believes an answer more than a list that is behind, until they agree', async () => {
  const nova = { id: 'nova', name: 'Nova' };
  const isOpen = () => isArtistSubscribed('Nova', 'nova');
  let listed: object[] = [LUNA];
  let told: object = { hasAccess: true };
  request.mockImplementation(async (text) =>
    text.includes('myArtistSubscriptions')
      ? { myArtistSubscriptions: listed }
      : { subscribeToArtist: told, unsubscribeFromArtist: told },
  );
  await refetchMySubscriptions();
  await subscribe(nova);
  await refetchMySubscriptions();
  expect(isOpen()).toBe(true);

  listed = [open('Nova', 'nova'), LUNA];
  await refetchMySubscriptions();
  told = { hasAccess: false };
  await cancelSubscription(nova);
  await refetchMySubscriptions();
  expect(isOpen()).toBe(false);

  listed = [LUNA];
  await refetchMySubscriptions();
  listed = [open('Nova', 'nova'), LUNA];
  await refetchMySubscriptions();
  expect(isOpen()).toBe(true);
});

it('asks for the feed again when its answer is older than the change', async () => {
  const key = feedKeys.posts(null, 'discover');
  const isStale = () => queryClient.getQueryState(key)?.isInvalidated;
  const load = (updatedAt?: number) => queryClient.setQueryData(key, {}, { updatedAt });
  load(1000);

  // The first answer of a run only says what the feed's knew already.
  await answer([LUNA]);
  expect(isStale()).toBe(false);
  setArtistSubscribed('Luna', true, { id: 'profile-luna' });
  expect(isStale()).toBe(false);
  load(Date.now() + 60_000);
  await answer([LUNA, open('Sol', 'sol')]);
  expect(isStale()).toBe(false);
  load(1000);
  setArtistSubscribed('Luna', false, { id: 'profile-luna' });
  expect(isStale()).toBe(true);
  load(1000);
  await answer([LUNA]);
  expect(isStale()).toBe(true);
});
