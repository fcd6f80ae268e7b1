import {
  GET_ARTIST_SUBSCRIPTION_PRICE_QUERY,
  MY_ARTIST_SUBSCRIPTIONS_QUERY,
  SUBSCRIBE_TO_ARTIST_MUTATION,
  UPDATE_ARTIST_SUBSCRIPTION_PRICE_MUTATION,
} from '../../src/features/payments/subscriptions/documents';
import { accountFor } from '../accounts/signIn';
import type { RequestContext } from '../graphql/context';
import { mayHearOnAlbum, tracksOf } from '../music/tracks';
import { makeDefault, openCardPage, removeCard } from '../payments/cards';
import { profileId } from '../seed/accounts';
import { seededDatabase } from '../seed/seed';
import { startTestBackend, type TestBackend } from '../testBackend';
import { emptyDocuments } from '../testDocuments';
import { hasAccess } from './access';
import { cancel, subscribe } from './subscribe';

const BRANDON = 'brandon@fan.test';
const FREJA = 'freja@fan.test';
const MAREN = 'maren@artist.test';

/** The rules by themselves, with a look at what was paid. */
function rulesFor(email: string) {
  const database = seededDatabase();
  const viewer = accountFor(database, email, email.endsWith('fan.test') ? 'fan' : 'artist');
  const context = { database, documents: emptyDocuments(), viewer } as RequestContext;
  const known = database.payments.size;
  return {
    database,
    cards: [...database.cards],
    subscribeTo: (artist: string) => ({ ...subscribe(context, profileId(artist)) }),
    cancel: (artist: string) => ({ ...cancel(context, profileId(artist)) }),
    exclusiveTracks: () =>
      [...database.albums]
        .flatMap(tracksOf)
        .filter((track) => track.isExclusive && mayHearOnAlbum(context, track)).length,
    paid: () =>
      [...database.payments].slice(known).map(({ amountInCents, kind }) => `${kind} ${amountInCents}`),
  };
}

test('a good card pays once, and a cancellation is taken back without another payment', () => {
  const { subscribeTo, cancel, paid } = rulesFor(BRANDON);
  const first = subscribeTo('juno.brask.jazz');
  expect(hasAccess(first)).toBe(true);
  expect(subscribeTo('juno.brask.jazz')).toEqual(first);

  const cancelled = cancel('juno.brask.jazz');
  expect([hasAccess(cancelled), cancelled.cancelAtPeriodEnd]).toEqual([true, true]);
  expect(subscribeTo('juno.brask.jazz')).toEqual(first);
  expect(paid()).toEqual(['subscription 4900']);
});

test('a refused card gives no access, and the next card takes the place of a removed default', () => {
  const { database, cards, subscribeTo, paid } = rulesFor(BRANDON);
  const [first, second] = cards as [(typeof cards)[0], (typeof cards)[0]];
  makeDefault(database, second);
  second.isRefused = true;
  expect(() => subscribeTo('stormelg')).toThrow('Your bank refused');
  expect(paid()).toEqual([]);

  removeCard(database, second);
  expect(first.isDefault).toBe(true);
  expect(hasAccess(subscribeTo('stormelg'))).toBe(true);
});

test('of two cards that are added at once, the first is the one that pays', () => {
  const database = seededDatabase();
  const user = accountFor(database, 'two.cards@fan.test', 'fan');
  const open = jest.spyOn(database.hostedPages, 'open');
  for (const _ of [1, 2]) openCardPage(database, user);
  for (const [page] of open.mock.calls) page().choices[0]?.choose();
  const added = database.cards.filter(({ userId }) => userId === user.id);
  expect(added.map(({ isDefault }) => isDefault)).toEqual([true, false]);
});

test.each([
  ['koboltkor', 'takes no subscribers'],
  ['frejalund', "doesn't exist"],
  ['sonjatvede', "doesn't exist"],
])('nobody pays %s', (artist, message) => {
  expect(() => rulesFor(BRANDON).subscribeTo(artist)).toThrow(message);
});

test('artists pay nothing and lose access when they cancel', () => {
  const { subscribeTo, cancel, paid } = rulesFor(MAREN);
  expect(hasAccess(subscribeTo('koboltkor'))).toBe(true);
  expect(hasAccess(cancel('koboltkor'))).toBe(false);
  expect(paid()).toEqual([]);
  expect(() => subscribeTo('marenskov')).toThrow('your own');
});

test.each(['sonja@artist.test', 'emil@artist.test'])(
  '%s waits to be let in, and pays until then',
  (email) => {
    expect(() => rulesFor(email).subscribeTo('marenskov')).toThrow('needs admin approval');
  },
);

describe('as the app asks', () => {
  let backend: TestBackend;
  beforeAll(async () => {
    backend = await startTestBackend();
  });
  afterAll(() => backend.stop());

  test('an invoice is handed out again until it is paid', async () => {
    const { ask } = await backend.signIn(FREJA);
    const artistProfileId = profileId('stormelg');
    const subscribe = async () =>
      (await ask(SUBSCRIBE_TO_ARTIST_MUTATION, { artistProfileId })).data.subscribeToArtist;
    const mine = async () =>
      (await ask(MY_ARTIST_SUBSCRIPTIONS_QUERY)).data.myArtistSubscriptions.find(
        (subscription) => subscription.artistProfileId === artistProfileId,
      );

    const { hasAccess, invoiceUrl } = await subscribe();
    expect(hasAccess).toBe(false);
    expect((await subscribe()).invoiceUrl).toBe(invoiceUrl);
    expect((await mine())?.hasAccess).toBe(false);

    const page = invoiceUrl ?? '';
    expect(await (await fetch(page)).text()).toContain('29 DKK');
    const pay = () => fetch(page, { method: 'POST', body: 'choice=Pay' });
    expect(await (await pay()).text()).toContain('rudurivudivi://feed');
    expect(await (await pay()).text()).toContain('Nothing to pay');
    expect(await mine()).toMatchObject({ hasAccess: true, invoiceUrl: null });
    expect((await subscribe()).hasAccess).toBe(true);
  });

  test('an invoice over a price that no longer holds is withdrawn', async () => {
    const { ask } = await backend.signIn('mikkel@fan.test');
    const { ask: askAsArtist } = await backend.signIn('amara@artist.test');
    const artistProfileId = profileId('amaradelorme');
    const invoice = async () =>
      (await ask(SUBSCRIBE_TO_ARTIST_MUTATION, { artistProfileId })).data.subscribeToArtist.invoiceUrl ?? '';
    const former = await invoice();
    const input = { profileId: artistProfileId, amount: 500 };
    await askAsArtist(UPDATE_ARTIST_SUBSCRIPTION_PRICE_MUTATION, { input });
    const pay = await fetch(former, { method: 'POST', body: 'choice=Pay' });
    expect(await pay.text()).toContain('Nothing to pay');
    expect(await (await fetch(await invoice())).text()).toContain('500 DKK');
  });

  test.each([8, 9.5, -20, 1e9])('a month never costs %d kroner', async (amount) => {
    const { ask, user } = await backend.signIn(MAREN);
    const input = { profileId: user.profileId, amount };
    expect((await ask(UPDATE_ARTIST_SUBSCRIPTION_PRICE_MUTATION, { input })).error).toMatch('whole number');
    const { data } = await ask(GET_ARTIST_SUBSCRIPTION_PRICE_QUERY, { profileId: user.profileId });
    expect(data.getArtistSubscriptionPrice.subscriptionPrice?.amount).toBe(59);
  });
});
