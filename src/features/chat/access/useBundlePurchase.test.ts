import { act, renderHook } from '@testing-library/react-native';
import { request, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { openBrowserSession } from '#/platform/browserSession';
import { useBundlePurchase } from './useBundlePurchase';

jest.mock('#/core/api/graphql');
jest.mock('#/platform/browserSession');
jest.mock('expo-router', () => ({ useFocusEffect: () => {}, useIsFocused: () => true }));
const openPage = jest.mocked(openBrowserSession);

const CARD = { id: 'card', brand: 'visa', last4: '4242', expMonth: 1, expYear: 2030, isDefault: true };
const PAID = { status: 'paid', checkoutUrl: null, invoiceUrl: null };

let purchases: jest.Mock;
let askForAccess: jest.Mock;

beforeEach(() => {
  jest.useFakeTimers();
  signIn();
  purchases = jest.fn();
  askForAccess = jest.fn().mockResolvedValue(false);
  request.mockImplementation(async (text, variables) =>
    text.includes('paymentMethods')
      ? { paymentMethods: [CARD] }
      : { initiateDmBundlePurchase: await purchases(variables) },
  );
  openPage.mockReset().mockResolvedValue({ type: 'closed' });
});

const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

async function openShop() {
  const { result } = renderHook(() => useBundlePurchase({ isOnScreen: () => true, askForAccess }), {
    wrapper,
  });
  await pass();
  return {
    shop: result,
    async press(forMs = 0) {
      act(() => result.current.buy('bundle'));
      await pass(forMs);
    },
  };
}

test('after a lost answer nobody pays again for what has arrived', async () => {
  const { shop, press } = await openShop();
  purchases.mockRejectedValue(new Error('Request timed out.'));
  await press();
  expect(shop.current.errorMessage).toBe('Request timed out.');
  askForAccess.mockResolvedValue(true);
  await press();
  expect(purchases.mock.calls).toEqual([[{ bundleId: 'bundle', paymentMethodId: 'card', invoice: false }]]);
});

test('what is paid is waited for, and nothing can be bought meanwhile', async () => {
  const { shop, press } = await openShop();
  purchases.mockResolvedValue(PAID);
  await press(7400);
  expect(shop.current.boughtId).toBe('bundle');
  await pass(200);
  expect(askForAccess).toHaveBeenCalledTimes(7);
  expect(shop.current).toMatchObject({ boughtId: null, isLocked: true, openPurchase: { isPaid: true } });
});

test('a page that was closed is opened again, without another purchase', async () => {
  const { shop, press } = await openShop();
  purchases.mockResolvedValue({ ...PAID, status: 'pending', checkoutUrl: 'https://bank.test/1' });
  await press();
  expect(shop.current).toMatchObject({ isLocked: false, openPurchase: { isPaid: false } });
  await press();
  expect(openPage.mock.calls.map(([page]) => page)).toEqual(['https://bank.test/1', 'https://bank.test/1']);
  expect(purchases).toHaveBeenCalledTimes(1);
});

test('a declined card is an error', async () => {
  const { shop, press } = await openShop();
  purchases.mockResolvedValue({ ...PAID, status: 'declined' });
  await press();
  expect(shop.current).toMatchObject({ errorMessage: 'Payment could not start', openPurchase: null });
});
