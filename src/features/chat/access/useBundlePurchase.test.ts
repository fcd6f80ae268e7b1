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
const CHARGED = { status: 'captured', checkoutUrl: 'https://provider.test', invoiceUrl: null };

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
