import { request } from '#/core/testing/queries';
import { openBrowserSession } from '#/platform/browserSession';
import { enterCard, findCardOpener, takeAddedCard } from './addedCards';
import { refetchPaymentMethods } from './queries';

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
  jest.mocked(openBrowserSession).mockReturnValue(new Promise(() => {}));
  void enterCard('https://cards.test', '/payout-account-setup?country=Denmark');
  expect(await findCardOpener('app://settings/payment-methods?setup=success')).toBe(
    '/payout-account-setup?country=Denmark&setup=success',
  );
  listCards('4242', '1881');
  expect(await takeAddedCard()).toEqual({ card: expect.objectContaining({ id: '1881' }) });
  expect(await takeAddedCard()).toBeNull();
});
