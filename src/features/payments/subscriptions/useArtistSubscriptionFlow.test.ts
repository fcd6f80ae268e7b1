import { act, renderHook } from '@testing-library/react-native';
import { timeoutError } from '#/core/api/appError';
import { request, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { type BrowserSessionEnd, openBrowserSession } from '#/platform/browserSession';
import { isArtistSubscribed } from './subscribedArtists';
import { useArtistSubscriptionFlow } from './useArtistSubscriptionFlow';

jest.mock('#/core/api/graphql');
jest.mock('#/platform/browserSession');
const openPage = jest.mocked(openBrowserSession);

const LUNA = { id: 'id of Luna', name: 'Luna' };
const PRICE = { id: '1', profileId: LUNA.id, amount: 49, currency: 'DKK', isActive: true };
const ACCESS = { hasAccess: true, invoiceUrl: null };
const INVOICE = { hasAccess: false, invoiceUrl: 'https://pay.test/1' };

/** What the back end answers now; a function is asked at each request. */
let answers: Record<string, unknown>;
const requestIds = () =>
  request.mock.calls
    .filter(([text]) => text.includes('SubscribeToArtist'))
    .map(([, { requestId }]) => requestId);

beforeEach(() => {
  jest.useFakeTimers();
  signIn();
  answers = {
    myArtistSubscriptions: [],
    paymentMethods: [],
    getArtistSubscriptionPrice: { subscriptionPrice: PRICE },
  };
  request.mockImplementation(async (text) => {
    const [, field = ''] = /\{\s*(\w+)/.exec(text) ?? [];
    const answer = answers[field];
    return { [field]: typeof answer === 'function' ? await answer() : answer };
  });
  openPage.mockReset().mockResolvedValue({ type: 'closed' });
});

const pass = (ms = 0) =>
  act(async () => {
    await jest.advanceTimersByTimeAsync(ms);
    // What has come just now is told a moment later.
    await jest.advanceTimersByTimeAsync(1);
  });

async function openScreen() {
  const screen = { isOpen: true, onSubscribed: jest.fn() };
  const artist = { known: LUNA, isLoading: false, load: async () => {} };
  const { result } = renderHook(
    () =>
      useArtistSubscriptionFlow({
        artist,
        isOnScreen: () => screen.isOpen,
        onSubscribed: screen.onSubscribed,
      }),
    { wrapper },
  );
  await pass();
  return Object.assign(screen, {
    result,
    async proceed() {
      act(() => result.current.pressAction());
      await pass();
      act(() => {
        result.current.payWithSelectedCard();
        result.current.payWithSelectedCard();
      });
      await pass();
    },
  });
}

it('a repeated request keeps its id until an answer has come', async () => {
  const { proceed, result, onSubscribed } = await openScreen();
  answers.subscribeToArtist = () => Promise.reject(timeoutError());
  await proceed();
  expect([result.current.dialog, result.current.errorMessage]).toEqual([
    'chooseCard',
    'Request timed out. Please try again.',
  ]);

  answers.subscribeToArtist = { ...INVOICE, invoiceUrl: null, message: 'Refused' };
  await proceed();
  expect([result.current.dialog, result.current.errorMessage]).toEqual([null, 'Refused']);

  answers.subscribeToArtist = () => {
    answers.myArtistSubscriptions = [{ artistProfileId: LUNA.id, artistName: 'Luna', hasAccess: true }];
    return ACCESS;
  };
  await proceed();
  const [first, second, third] = requestIds();
  expect(requestIds()).toHaveLength(3);
  expect(first).toBe(second);
  expect(third).not.toBe(first);
  expect(onSubscribed).toHaveBeenCalledTimes(1);
  expect(isArtistSubscribed(LUNA.name, LUNA.id)).toBe(true);
});

it('another card after a refusal is another request', async () => {
  const { proceed, result } = await openScreen();
  answers.subscribeToArtist = () => Promise.reject(new Error('Your card was declined.'));
  await proceed();
  expect(result.current.errorMessage).toBe('Your card was declined.');
  answers.subscribeToArtist = ACCESS;
  await proceed();
  const [refused, second] = requestIds();
  expect(second).toEqual(expect.any(String));
  expect(second).not.toBe(refused);
});

it('after a lost answer nobody pays again for what is paid', async () => {
  const { proceed, onSubscribed } = await openScreen();
  answers.subscribeToArtist = () => Promise.reject(timeoutError());
  await proceed();
  answers.myArtistSubscriptions = [{ artistProfileId: LUNA.id, artistName: 'Luna', hasAccess: true }];
  await proceed();
  expect(requestIds()).toHaveLength(1);
  expect(onSubscribed).toHaveBeenCalledTimes(1);
});

it('what an invoice pays for opens at once, and the screen goes a moment later, once', async () => {
  const { proceed, result, onSubscribed } = await openScreen();
  answers.subscribeToArtist = INVOICE;
  await proceed();
  expect([result.current.invoice, result.current.isActionDisabled]).toEqual(['open', true]);

  answers.myArtistSubscriptions = [{ artistProfileId: LUNA.id, artistName: 'Luna', hasAccess: true }];
  await pass(3000);
  expect(result.current.invoice).toBe('paid');
  expect(isArtistSubscribed(LUNA.name, LUNA.id)).toBe(true);
  expect(onSubscribed).not.toHaveBeenCalled();
  await pass(60_000);
  expect(onSubscribed).toHaveBeenCalledTimes(1);
});

it('for whoever has left the screen, late answers unlock and do nothing else', async () => {
  const screen = await openScreen();
  let pay = (_: BrowserSessionEnd) => {};
  openPage.mockReturnValue(new Promise((resolve) => (pay = resolve)));
  answers.subscribeToArtist = INVOICE;
  await screen.proceed();
  screen.isOpen = false;
  answers.myArtistSubscriptions = [{ artistProfileId: LUNA.id, artistName: 'Luna', hasAccess: true }];
  pay({ type: 'success', url: 'rudurivudivi://feed' });
  await pass(60_000);
  expect(isArtistSubscribed(LUNA.name, LUNA.id)).toBe(true);
  expect(screen.onSubscribed).not.toHaveBeenCalled();
});

it('nobody buys before the price is known', async () => {
  answers.getArtistSubscriptionPrice = () => Promise.reject(new Error('Unavailable'));
  const { result } = await openScreen();
  const press = async () => {
    act(() => result.current.pressAction());
    await pass();
    return [result.current.price.data?.amount, result.current.dialog, result.current.errorMessage];
  };
  expect(await press()).toEqual([undefined, null, 'Unavailable']);
  answers.getArtistSubscriptionPrice = { subscriptionPrice: PRICE };
  expect(await press()).toEqual([49, null, '']);
  expect(await press()).toEqual([49, 'chooseCard', '']);
});

it('a press meant for a former price pays nothing', async () => {
  const { result, proceed, onSubscribed } = await openScreen();
  answers.subscribeToArtist = ACCESS;
  answers.getArtistSubscriptionPrice = { subscriptionPrice: { ...PRICE, amount: 500 } };
  await proceed();
  expect([result.current.dialog, result.current.price.data?.amount, requestIds()]).toEqual([null, 500, []]);
  expect(result.current.errorMessage).toMatch('It costs 500 DKK a month now.');
  await proceed();
  expect([requestIds().length, onSubscribed.mock.calls.length]).toEqual([1, 1]);
});

it('a card that was added elsewhere is charged only once it is chosen', async () => {
  const { result, proceed } = await openScreen();
  act(() => result.current.pressAction());
  await pass();
  const card = { id: 'card', last4: '4242', expMonth: 1, expYear: 2030, isDefault: true };
  answers.paymentMethods = [card];
  answers.subscribeToArtist = ACCESS;
  act(() => void result.current.payWithSelectedCard());
  await pass();
  expect([requestIds(), result.current.cards.length, result.current.dialog]).toEqual([[], 1, 'chooseCard']);
  await proceed();
  expect(requestIds()).toHaveLength(1);
});

it('an invoice over a former price holds nobody up, and when it is paid all the same, that counts', async () => {
  const { result, proceed, onSubscribed } = await openScreen();
  answers.subscribeToArtist = INVOICE;
  openPage.mockImplementation(async () => {
    answers.getArtistSubscriptionPrice = { subscriptionPrice: { ...PRICE, amount: 500 } };
    return { type: 'closed' };
  });
  await proceed();
  expect([result.current.invoice, result.current.isActionDisabled]).toEqual([null, false]);
  answers.myArtistSubscriptions = [{ artistProfileId: LUNA.id, artistName: 'Luna', hasAccess: true }];
  await pass(3000);
  await pass(3000);
  expect(onSubscribed).toHaveBeenCalledTimes(1);
});

it('a cancelled time that has run out costs nothing by itself', async () => {
  const ending = { artistProfileId: LUNA.id, artistName: 'Luna', hasAccess: true, cancelAtPeriodEnd: true };
  answers.myArtistSubscriptions = [ending];
  const { result } = await openScreen();
  answers.myArtistSubscriptions = [{ ...ending, hasAccess: false }];
  act(() => result.current.pressAction());
  await pass();
  expect([requestIds(), result.current.isSubscribed, result.current.dialog]).toEqual([[], false, null]);
});

it('a cancelled one goes on at the price that was seen', async () => {
  const ending = { artistProfileId: LUNA.id, artistName: 'Luna', hasAccess: true, cancelAtPeriodEnd: true };
  answers.myArtistSubscriptions = [ending];
  answers.subscribeToArtist = ACCESS;
  const { result, onSubscribed } = await openScreen();
  const press = async () => {
    act(() => result.current.pressAction());
    await pass();
  };
  answers.getArtistSubscriptionPrice = { subscriptionPrice: { ...PRICE, amount: 99 } };
  await press();
  expect([requestIds(), result.current.price.data?.amount]).toEqual([[], 99]);
  expect(result.current.errorMessage).toMatch('It costs 99 DKK a month now. Press "Keep subscription" again');
  await press();
  expect([requestIds().length, onSubscribed.mock.calls.length]).toEqual([1, 1]);
});

it('one that runs can be cancelled, also when a former one is listed before it', async () => {
  const running = { artistProfileId: LUNA.id, artistName: 'Luna', hasAccess: true, periodEnd: '2027-01-01' };
  const former = { ...running, hasAccess: false, cancelAtPeriodEnd: true, periodEnd: '2026-04-01' };
  answers.myArtistSubscriptions = [former, running];
  const { result } = await openScreen();
  expect([result.current.isSubscribed, result.current.paidUntil]).toEqual([true, '2027-01-01']);
});

it('a failed cancellation says so, and nothing is locked', async () => {
  answers.myArtistSubscriptions = [{ artistProfileId: LUNA.id, artistName: 'Luna', hasAccess: true }];
  const { result } = await openScreen();
  expect(result.current.isSubscribed).toBe(true);
  answers.unsubscribeFromArtist = () => Promise.reject(new Error('Not now'));
  act(() => result.current.pressAction());
  expect(result.current.dialog).toBe('confirmCancel');
  act(() => void result.current.confirmCancel());
  await pass();
  expect([result.current.dialog, result.current.errorMessage, result.current.isSubscribed]).toEqual([
    null,
    'Not now',
    true,
  ]);
});
