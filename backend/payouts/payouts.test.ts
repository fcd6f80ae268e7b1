/*
 * Runs payouts from the donation to the request, through the app's own GraphQL documents against a
 * test backend. Donations are paid by posting a choice to their hosted page, and the balance is
 * then read back as the artist. Requests are moved on through the backend's control calls, which
 * stand for the people who decide.
 */
import { INITIATE_DONATION_MUTATION } from '../../src/features/payments/donations/documents';
import { PAYMENT_HISTORY_QUERY } from '../../src/features/payments/history/documents';
import {
  MY_PAYOUT_OVERVIEW_QUERY,
  MY_PAYOUT_REQUESTS_QUERY,
  OPEN_PAYOUT_URL_MUTATION,
  REQUEST_PAYOUT_MUTATION,
} from '../../src/features/payments/payouts/documents';
import { profileId } from '../seed/accounts';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
// The tests change balances, accounts and requests, so each starts from the reset state.
beforeEach(() => backend.control('reset', {}));
afterAll(() => backend.stop());

/**
 * Presses a button on a hosted page: the label itself is sent as the form's `choice`, so it must
 * match the page's text exactly.
 */
const choose = (page: string | null | undefined, label: string) =>
  fetch(page ?? '', { method: 'POST', body: new URLSearchParams({ choice: label }) });

/**
 * Turns the list into an object by currency. A currency without any entry is then absent, not 0,
 * which is why a person without earnings gives `{}`.
 */
async function balanceOf({ ask }: Awaited<ReturnType<TestBackend['signIn']>>) {
  const { myPayoutBalance } = (await ask(MY_PAYOUT_OVERVIEW_QUERY)).data;
  return Object.fromEntries(myPayoutBalance.map((entry) => [entry.currency, entry.availableInCents]));
}

test('a donation counts once it is paid, once, and less the commission', async () => {
  const fan = await backend.signIn('brandon@fan.test');
  const artist = await backend.signIn('rasmus@artist.test');
  const give = (amountInCents: number, to = 'stormelg') =>
    fan.ask(INITIATE_DONATION_MUTATION, { input: { artistProfileId: profileId(to), amountInCents } });
  expect((await give(249)).error).toMatch('Minimum donation');
  // 3e9 is above 2147483647, the largest GraphQL `Int`, so it fails before any resolver runs. The
  // next amount does fit, and is one hundredth over 100000 kr.
  expect((await give(3e9)).error).toMatch('non 32-bit signed integer');
  expect((await give(10_000_001)).error).toMatch('100000 kr');
  expect((await give(1000, 'frejalund')).error).toMatch("doesn't exist");

  const { checkoutUrl, transactionId } = (await give(1250)).data.initiateDonation;
  // All profiles of one person share what they earn.
  expect(await balanceOf(artist)).toEqual({});
  await choose(checkoutUrl, 'Pay 12.5 DKK');
  // Pressed twice on purpose: the second press must not add a second payment.
  await choose(checkoutUrl, 'Pay 12.5 DKK');
  // The commission on 1250 is 1250 * 1500 / 10000 = 187.5, rounded to 188, which leaves 1062.
  expect(await balanceOf(artist)).toEqual({ dkk: 1062 });
  const { paymentHistory } = (await fan.ask(PAYMENT_HISTORY_QUERY, { limit: 2 })).data;
  expect(paymentHistory).toHaveLength(2);
  // The newest payment comes first, so the one just made is at index 0, before an older one.
  expect(paymentHistory[0]).toMatchObject({ transactionId, artistName: 'Stormelg', amountInCents: 1250 });
});

// The donation goes to another profile of the same person, so comparing profile ids alone would
// not catch it.
test('nobody donates to themselves', async () => {
  const { ask } = await backend.signIn('rasmus@artist.test');
  const input = { artistProfileId: profileId('stormelg'), amountInCents: 1000 };
  expect((await ask(INITIATE_DONATION_MUTATION, { input })).error).toMatch('yourself');
});

test('a payout lowers the balance at once, and a rejected one gives the money back', async () => {
  const artist = await backend.signIn('maren@artist.test');
  const before = await balanceOf(artist);
  const request = async (amountInCents: number, currency = 'dkk') =>
    artist.ask(REQUEST_PAYOUT_MUTATION, { amountInCents, currency });
  // Nothing, less than nothing, one more than there is, and a currency without a balance. The
  // first three leave the currency out and so fall back to `dkk`.
  for (const [cents, currency] of [[0], [-100], [(before.dkk ?? 0) + 1], [100, 'usd']] as const) {
    expect((await request(cents, currency)).error).toMatch('balance is lower');
  }
  const { id } = (await request(1250)).data.requestPayout;
  expect(await balanceOf(artist)).toEqual({ ...before, dkk: (before.dkk ?? 0) - 1250 });
  // A pending request can become approved or rejected, so the jump to paid is answered with a
  // message and the request stays pending. The rejection below depends on that.
  expect(await backend.control('payouts', { id, status: 'paid' })).toMatchObject({
    message: expect.any(String),
  });
  await backend.control('payouts', { id, status: 'rejected' });
  expect(await balanceOf(artist)).toEqual(before);
  const { myPayoutRequests } = (await artist.ask(MY_PAYOUT_REQUESTS_QUERY)).data;
  // Exactly one row is expected, so the refused requests above have stored nothing.
  expect(myPayoutRequests).toMatchObject([{ id, status: 'rejected' }]);
});

test('money goes only to an account that is complete', async () => {
  const artist = await backend.signIn('juno@artist.test');
  const payOut = () => artist.ask(REQUEST_PAYOUT_MUTATION, { amountInCents: 100, currency: 'dkk' });
  const open = async (isDashboard: boolean) => artist.ask(OPEN_PAYOUT_URL_MUTATION, { isDashboard });
  const status = async () => (await artist.ask(MY_PAYOUT_OVERVIEW_QUERY)).data.myConnectStatus;
  expect((await open(true)).error).toMatch('no account');
  const page = (await open(false)).data.startConnectOnboarding;
  await choose(page, 'Enter the half, and go on later');
  expect(await status()).toMatchObject({ connected: true, payoutsEnabled: false });
  expect((await payOut()).error).toMatch('Finish setting up');
  // The same page is used again after the first choice: the address stays good until the details
  // are complete.
  await choose(page, 'Enter everything');
  expect(await status()).toMatchObject({ connected: true, payoutsEnabled: true });
  expect((await payOut()).data.requestPayout.status).toBe('pending');

  const fan = await backend.signIn('brandon@fan.test');
  // Onboarding is asked for because the dashboard would first refuse for want of an account, and
  // the role would not be tested.
  expect((await fan.ask(OPEN_PAYOUT_URL_MUTATION, { isDashboard: false })).error).toMatch('Only artists');
});
