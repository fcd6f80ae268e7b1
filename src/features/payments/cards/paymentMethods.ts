import type { ApiPaymentMethodsQuery } from '#/core/api/operations.generated';
import type { BrowserSessionEnd } from '#/platform/browserSession';
import type { PaymentAction, PaymentBrand, PaymentMethod } from './records';

export type SavedPaymentMethod = ApiPaymentMethodsQuery['paymentMethods'][number];

export function mapSavedPaymentMethodToPaymentMethod(saved: SavedPaymentMethod): PaymentMethod {
  return {
    id: saved.id,
    brand: normalizePaymentBrand(saved.brand),
    last4: saved.last4,
    holderName: saved.name ?? '',
    expiresAt: `${String(saved.expMonth).padStart(2, '0')}/${saved.expYear}`,
    email: saved.email ?? '',
    isDefault: saved.isDefault === true,
  };
}

function normalizePaymentBrand(brand: string | null | undefined): PaymentBrand {
  return brand?.trim().toLowerCase() === 'mastercard' ? 'mastercard' : 'visa';
}

/** Twelve stars for the digits that nobody here knows. */
export const formatMaskedCard = (last4: string) => '*'.repeat(12) + last4;

/** "VISA •••• 4242", for lists and for screen readers. */
export const getCardName = ({ brand, last4 }: PaymentMethod) => `${brand.toUpperCase()} •••• ${last4}`;

export const getDefaultPaymentMethod = (cards: PaymentMethod[]) => cards.find(({ isDefault }) => isDefault);

export const getOtherPaymentMethods = (cards: PaymentMethod[]) => cards.filter(({ isDefault }) => !isDefault);

export const getRemovePaymentAction = (card?: PaymentMethod): PaymentAction =>
  card?.isDefault ? 'removeDefault' : 'removePayment';

/** The page tells its outcome in the address to which it returns. One that says nothing about it counts as success. */
export function isPaymentSetupComplete(end: BrowserSessionEnd): boolean {
  if (end.type !== 'success' || !end.url) return false;
  const [, outcome = 'success'] = /[?&]setup=([^&#]+)/.exec(end.url) ?? [];
  return outcome === 'success';
}
