import { request } from '#/core/testing/queries';
import { openBrowserSession } from '#/platform/browserSession';
import { enterCard, findCardOpener, takeAddedCard } from './addedCards';
import { refetchPaymentMethods } from './queries';
import { PAYMENT_METHOD_RETURN_URL } from './records';

const OPENER = '/payout-account-setup?country=Denmark';

jest.mock('#/core/api/graphql');
jest.mock('#/platform/browserSession');

const listCards = (...ids: string[]) =>
  request.mockResolvedValue({
    paymentMethods: ids.map((id) => ({ id, last4: id, expMonth: 1, expYear: 2030 })),
  });

test('after a new start the page tells of the card that was entered on it, and a link alone tells of none', async () => {
  listCards('4242');
  expect(await takeAddedCard()).toBeNull();

  await refetchPaymentMethods();
  // The app ends behind the page.
  await new Promise<void>((isOpen) => {
    jest.mocked(openBrowserSession).mockImplementation(() => {
      isOpen();
      return new Promise(() => {});
    });
    void enterCard('https://cards.test', OPENER, () => true);
  });
  expect(await findCardOpener('app://settings/payment-methods?setup=success')).toBe(
    `${OPENER}&setup=success`,
  );
  listCards('4242', '1881');
  expect(await takeAddedCard()).toEqual({ card: expect.objectContaining({ id: '1881' }) });
  expect(await takeAddedCard()).toBeNull();
});

test('a card that was entered is told of, also when the list of cards fails', async () => {
  jest.useFakeTimers();
  jest.mocked(openBrowserSession).mockImplementation(async (_, returnAddress) => {
    request.mockRejectedValue(new Error('Down'));
    return { type: 'success', url: `${returnAddress}?setup=success` };
  });
  listCards('4242');
  const added = enterCard('https://cards.test', OPENER, () => true);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await added).toEqual({ card: undefined });
  jest.useRealTimers();
});

test.each([
  ['isn’t the new one', () => {}, expect.objectContaining({ id: '1881' })],
  [
    'may be the new one where the list can’t be read: none is shown',
    () => request.mockRejectedValueOnce(new Error('Unavailable')),
    undefined,
  ],
])('a card of which the app doesn’t know yet %s', async (_, spoil, card) => {
  listCards('0002');
  spoil();
  jest.mocked(openBrowserSession).mockImplementation(async () => {
    listCards('0002', '1881');
    return { type: 'success', url: PAYMENT_METHOD_RETURN_URL };
  });
  expect(await enterCard('https://cards.test', OPENER, () => true)).toEqual({ card });
});
