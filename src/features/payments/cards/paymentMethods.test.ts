import { isPaymentSetupComplete, mapSavedPaymentMethodToPaymentMethod } from './paymentMethods';
import { PAYMENT_METHOD_RETURN_URL as RETURN } from './records';

it.each([
  ['', true],
  ['?setup=success', true],
  ['?card=1&setup=success#top', true],
  ['?setup=', true],
  ['?setup=cancelled', false],
  ['?setup=Success', false],
  ['?setup=cancelled&setup=success', false],
])('a set-up that returns with "%s"', (query, isComplete) => {
  expect(isPaymentSetupComplete({ type: 'success', url: RETURN + query })).toBe(isComplete);
});

it('a page that was closed has set up nothing', () => {
  expect(isPaymentSetupComplete({ type: 'closed' })).toBe(false);
});

it.each([
  ['MasterCard ', 'mastercard'],
  ['amex', 'visa'],
  [null, 'visa'],
])('a card of the brand "%s" is shown as %s', (brand, shown) => {
  const saved = { id: '1', brand, last4: '4242', expMonth: 3, expYear: 2027, name: null, email: null };
  expect(mapSavedPaymentMethodToPaymentMethod({ ...saved, isDefault: null })).toEqual({
    id: '1',
    brand: shown,
    last4: '4242',
    holderName: '',
    expiresAt: '03/2027',
    email: '',
    isDefault: false,
  });
});
