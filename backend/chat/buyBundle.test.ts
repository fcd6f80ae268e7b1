/*
 * Buys message bundles as seeded people, over GraphQL and on the invoice page, and checks what
 * that does to credits and to the payment history. shopFor signs somebody in and gives functions
 * bound to that buyer and one offer; payOn plays the browser that presses Pay. The backend is
 * started once and reset before each test, because the expected numbers count on the seeded
 * credits and on no invoice being left over.
 */
import {
  GET_DM_ACCESS_QUERY,
  INITIATE_DM_BUNDLE_PURCHASE_MUTATION,
} from '../../src/features/chat/access/documents';
import { PAYMENT_HISTORY_QUERY } from '../../src/features/payments/history/documents';
import { UPDATE_ARTIST_MESSAGE_BUNDLES_MUTATION } from '../../src/features/payments/messageBundles/documents';
import { profileId } from '../seed/accounts';
import { seedId } from '../seed/seedId';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());
beforeEach(() => backend.control('reset', {}));

const MAREN = { artist: 'marenskov', bundleId: seedId('bundle marenskov 5') };
const JUNO = { artist: 'junobrask', bundleId: seedId('bundle junobrask 3') };

async function shopFor(email: string, { artist, bundleId }: typeof MAREN) {
  const { ask } = await backend.signIn(email);
  return {
    // Without a card, an invoice is asked for. After a refusal there is no data to spread, so the
    // result holds the error alone.
    buy: async (paymentMethodId?: string) => {
      const invoice = !paymentMethodId;
      const variables = { bundleId, paymentMethodId, invoice };
      const { data, error } = await ask(INITIATE_DM_BUNDLE_PURCHASE_MUTATION, variables);
      return { error, ...data?.initiateDmBundlePurchase };
    },
    credits: async () =>
      (await ask(GET_DM_ACCESS_QUERY, { artistProfileId: profileId(artist) })).data.getDmAccess
        .remainingCredits,
    payments: async () =>
      (await ask(PAYMENT_HISTORY_QUERY, { limit: 100 })).data.paymentHistory.filter(
        ({ kind, artistProfileId }) => kind === 'dm' && artistProfileId === profileId(artist),
      ),
  };
}

/**
 * A missing page address becomes an empty one, which fetch rejects, so the test fails here rather
 * than later.
 */
const payOn = async (page?: string | null) =>
  (await fetch(page ?? '', { method: 'POST', body: 'choice=Pay' })).text();

test('a card pays at once, and only one that is saved and that the bank accepts', async () => {
  const { buy, credits, payments } = await shopFor('brandon@fan.test', JUNO);
  const paid = await buy(seedId('card 4242'));
  expect(paid).toMatchObject({ invoiceUrl: null });
  expect(await credits()).toBe(3);
  expect(await payments()).toMatchObject([{ id: paid.paymentId, amountInCents: 4500 }]);
  // The unknown card is refused before anything is charged or given, so the 3 messages of the
  // first purchase stay 3.
  expect((await buy('of somebody else')).error).toMatch('no longer saved');
  expect(await credits()).toBe(3);
});

test('an invoice is handed out again until it is paid, and gives the messages once', async () => {
  const { buy, credits, payments } = await shopFor('freja@fan.test', MAREN);
  const before = await credits();
  const invoice = await buy();
  expect(invoice).toMatchObject({ invoiceUrl: expect.any(String) });
  expect(await buy()).toEqual(invoice);
  expect([await credits(), await payments()]).toEqual([before, []]);

  expect(await payOn(invoice.invoiceUrl)).toContain('rudurivudivi://direct-message');
  // The first press has removed the invoice, so the second gives nothing: the credits rise by 5,
  // not by 10.
  expect(await payOn(invoice.invoiceUrl)).toContain('Nothing to pay');
  expect(await credits()).toBe(before + 5);
  expect(await payments()).toMatchObject([{ id: invoice.paymentId, amountInCents: 2500 }]);
  expect((await buy()).invoiceUrl).not.toBe(invoice.invoiceUrl);
});

test('a card closes the invoice for the same bundle', async () => {
  const { buy, credits } = await shopFor('brandon@fan.test', JUNO);
  const { invoiceUrl } = await buy();
  await buy(seedId('card 4242'));
  // Had the page still taken the money, the fan would hold 6 messages instead of 3.
  expect(await payOn(invoiceUrl)).toContain('Nothing to pay');
  expect(await credits()).toBe(3);
});

test('an invoice is withdrawn when its bundle is no longer sold like that', async () => {
  const { buy, credits } = await shopFor('brandon@fan.test', JUNO);
  const { invoiceUrl } = await buy();
  const profile = profileId(JUNO.artist);
  const bundle = { id: JUNO.bundleId, name: 'Dearer', messageCount: 3, price: 90, isActive: true };
  const { ask } = await backend.signIn('juno@artist.test');
  await ask(UPDATE_ARTIST_MESSAGE_BUNDLES_MUTATION, { input: { profileId: profile, bundles: [bundle] } });
  expect(await payOn(invoiceUrl)).toContain('Nothing to pay');
  // The update sends the same id, and isActive as true, yet neither way of paying may sell under
  // the old id at the new price.
  expect((await buy()).error).toMatch('no longer for sale');
  expect((await buy(seedId('card 4242'))).error).toMatch('no longer for sale');
  expect(await credits()).toBe(0);
});

// Each row fails another check of requireBundle: the missing subscription, the role, the unknown
// id.
test.each([
  ['a fan who does not subscribe', 'mikkel@fan.test', MAREN, 'Subscribe to Maren Skov'],
  ['an artist', 'kor@artist.test', MAREN, 'without paying'],
  ['anybody a bundle that is gone', 'brandon@fan.test', { ...MAREN, bundleId: 'x' }, 'no longer for sale'],
])('nobody sells %s', async (_, email, offer, message) => {
  const { buy } = await shopFor(email, offer);
  expect((await buy()).error).toMatch(message);
});
