import { QUERY_KEYS } from '#/core/constants/queryKeys';

/** Whatever isn't a Mastercard is shown as a VISA. */
export type PaymentBrand = 'mastercard' | 'visa';

export const PAYMENT_BRAND_LABELS: Record<PaymentBrand, string> = { mastercard: 'Mastercard', visa: 'VISA' };

/** A saved card. Its number is never on the phone. */
export interface PaymentMethod {
  id: string;
  brand: PaymentBrand;
  last4: string;
  holderName: string;
  /** As on the card: "03/2027". */
  expiresAt: string;
  email: string;
  isDefault: boolean;
}

/** What can be done with a card. Also the key of what is asked before. */
export type PaymentAction = 'setDefault' | 'removeDefault' | 'removePayment';

/** Where the page on which a card is entered returns to. */
export const PAYMENT_METHOD_RETURN_URL = 'rudurivudivi://settings/payment-methods';

export const PAYMENT_METHOD_QUERY_KEYS = { all: [QUERY_KEYS.PAYMENT_METHODS] as const };
