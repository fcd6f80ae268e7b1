import { act, renderHook } from '@testing-library/react-native';
import { timeoutError } from '#/core/api/appError';
import { clearPersonsData } from '#/core/session/personLeaves';
import { request, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { openBrowserSession } from '#/platform/browserSession';
import { askForDmAccess } from './charges';
import { useBundlePurchase } from './useBundlePurchase';

jest.mock('#/core/api/graphql');
jest.mock('#/platform/browserSession');
jest.mock('expo-router', () => ({ useFocusEffect: () => {}, useIsFocused: () => true }));
const openPage = jest.mocked(openBrowserSession);

const BUNDLE = { id: 'bundle', name: 'A few words', messageCount: 5, price: 25, currency: 'DKK' };
const CARD = { id: 'card', brand: 'visa', last4: '4242', expMonth: 1, expYear: 2030, isDefault: true };
const payment = (id: string, rest = {}) => ({
  id,
  artistProfileId: 'juno',
  kind: 'dm',
  amountInCents: 2500,
  status: 'captured',
  ...rest,
});
const CHARGED = { status: 'captured', checkoutUrl: 'https://provider.test', invoiceUrl: null };

let purchases: jest.Mock;
let askForAccess: jest.Mock;
let payments: object[];
let historyFails: boolean;

beforeEach(async () => {
  await clearPersonsData('');
  jest.useFakeTimers();
  signIn();
  purchases = jest.fn();
  payments = [];
  historyFails = false;
  askForAccess = jest.fn().mockResolvedValue({ canSend: false, bundles: [BUNDLE] });
  request.mockImplementation(async (text, variables) =>
    text.includes('paymentMethods')
      ? { paymentMethods: [CARD] }
      : text.includes('paymentHistory')
        ? historyFails
          ? Promise.reject(timeoutError())
          : { paymentHistory: payments }
        : text.includes('getDmAccess')
          ? { getDmAccess: await askForAccess() }
          : { initiateDmBundlePurchase: await purchases(variables) },
  );
  openPage.mockReset().mockResolvedValue({ type: 'closed' });
});

const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

async function openShop() {
  const purchase = {
    artistId: 'juno',
    isOnScreen: () => true,
    askForAccess: () => askForDmAccess('juno'),
  };
  const { result } = renderHook(() => useBundlePurchase(purchase), { wrapper });
  await pass();
  return {
    shop: result,
    async press(forMs = 0, bundle = BUNDLE) {
      act(() => result.current.buy(bundle));
      await pass(forMs);
    },
  };
}

test('after a lost answer nobody pays again for what has arrived', async () => {
  const { shop, press } = await openShop();
  purchases.mockRejectedValue(timeoutError());
  await press();
  expect(shop.current.errorMessage).toBe('Request timed out. Please try again.');
  askForAccess.mockResolvedValue({ canSend: true, bundles: [] });
  await press();
  expect(purchases.mock.calls).toEqual([[{ bundleId: 'bundle', paymentMethodId: 'card', invoice: false }]]);
});

test('after a card was charged the messages are waited for, and nothing can be bought meanwhile', async () => {
  const { shop, press } = await openShop();
  purchases.mockResolvedValue(CHARGED);
  await press(7400);
  expect(shop.current).toMatchObject({ boughtId: 'bundle', isLocked: true });
  await pass(200);
  expect(askForAccess).toHaveBeenCalledTimes(7);
  expect(shop.current).toMatchObject({ boughtId: null, isLocked: false, openPurchase: { invoiceUrl: null } });
  expect(openPage).not.toHaveBeenCalled();

  // The bank may have refused the card: then another press is another try.
  await press();
  expect(purchases).toHaveBeenCalledTimes(2);
});

test.each([
  ['the messages are late', () => purchases.mockResolvedValue(CHARGED)],
  ['the answer was lost', () => purchases.mockRejectedValue(timeoutError())],
])('what a card has paid is not paid a second time when %s', async (_, answer) => {
  const { press } = await openShop();
  payments = [payment('former')];
  answer();
  await press(8000);
  payments = [payment('new'), ...payments];
  await press(8000);
  expect(purchases).toHaveBeenCalledTimes(1);

  // They came, and have been written since.
  askForAccess.mockResolvedValueOnce({ canSend: true, bundles: [] });
  await press();
  await press();
  expect(purchases).toHaveBeenCalledTimes(2);
});

test('a payment that has failed can be tried again', async () => {
  const { press } = await openShop();
  purchases.mockResolvedValue(CHARGED);
  await press(8000);
  payments = [payment('new', { status: 'FAILED' })];
  await press();
  expect(purchases).toHaveBeenCalledTimes(2);
});

test.each([
  ['the bank has refused', new Error('Declined'), {}],
  ['the answer was lost', timeoutError(), { artistProfileId: 'maren' }],
  ['the answer was lost', timeoutError(), { kind: 'subscription' }],
])('when %s, what is paid elsewhere pays for no messages: %#', async (_, failure, elsewhere) => {
  const { shop, press } = await openShop();
  purchases.mockRejectedValueOnce(failure);
  await press();
  payments = [payment('new', elsewhere)];
  purchases.mockResolvedValue(CHARGED);
  await press();
  expect(purchases).toHaveBeenCalledTimes(2);
  expect(shop.current.errorMessage).toBe('');
});

test('without the payment history a card is charged all the same, and after a lost answer nobody knows', async () => {
  const { shop, press } = await openShop();
  historyFails = true;
  purchases.mockRejectedValue(timeoutError());
  await press();
  expect(purchases).toHaveBeenCalledTimes(1);
  expect(shop.current.errorMessage).toMatch('Your payment may have gone through.');
});

test('an invoice that was closed is opened again, without another purchase', async () => {
  const { shop, press } = await openShop();
  purchases.mockResolvedValue({ ...CHARGED, invoiceUrl: 'https://bank.test/1' });
  await press();
  expect(shop.current).toMatchObject({
    isLocked: false,
    openPurchase: { invoiceUrl: 'https://bank.test/1' },
  });
  await press();
  expect(openPage.mock.calls.map(([page]) => page)).toEqual(['https://bank.test/1', 'https://bank.test/1']);
  expect(purchases).toHaveBeenCalledTimes(1);
});

test('an invoice for a card is opened again also where the history lists it unpaid', async () => {
  const { press } = await openShop();
  purchases.mockResolvedValue({ ...CHARGED, invoiceUrl: 'https://bank.test/1' });
  await press();
  payments = [payment('new', { status: 'pending' })];
  await press();
  expect(openPage).toHaveBeenCalledTimes(2);
  expect(purchases).toHaveBeenCalledTimes(1);
});

test.each([
  ['dearer', [{ ...BUNDLE, price: 250 }]],
  ['smaller', [{ ...BUNDLE, messageCount: 1 }]],
  ['gone', []],
])(
  'a bundle that is %s by now takes no money with a press that was meant for the old one',
  async (_, bundles) => {
    const { shop, press } = await openShop();
    purchases.mockResolvedValue(CHARGED);
    askForAccess.mockResolvedValue({ canSend: false, bundles });
    await press();
    expect(shop.current.errorMessage).toBe('The bundles have changed. Please choose again.');
    expect(purchases).not.toHaveBeenCalled();
    const [now] = bundles;
    if (now) await press(0, now);
    expect(purchases).toHaveBeenCalledTimes(bundles.length);
  },
);

test('an invoice over a former price is not handed out again', async () => {
  const { press } = await openShop();
  const dearer = { ...BUNDLE, price: 250 };
  purchases.mockResolvedValue({ ...CHARGED, invoiceUrl: 'https://bank.test/1' });
  await press();
  askForAccess.mockResolvedValue({ canSend: false, bundles: [dearer] });
  await press(0, dearer);
  expect(purchases).toHaveBeenCalledTimes(2);
});
