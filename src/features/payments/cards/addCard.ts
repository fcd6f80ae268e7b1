import { queryClient } from '#/core/query/queryClient';
import { openBrowserSession } from '#/platform/browserSession';
import { isPaymentSetupComplete } from './paymentMethods';
import { refetchPaymentMethods } from './queries';
import { PAYMENT_METHOD_QUERY_KEYS, PAYMENT_METHOD_RETURN_URL, type PaymentMethod } from './records';
import { createPaymentMethodSetup } from './service';

export interface AddedCard {
  /** Absent when several have come at once, so that nobody can tell which one it is. */
  card?: PaymentMethod;
}

/** Opens the page on which a card is entered, if it is still wanted by then. Null when none was added. */
export async function addCard(isWanted: () => boolean): Promise<AddedCard | null> {
  const before = queryClient.getQueryData<PaymentMethod[]>(PAYMENT_METHOD_QUERY_KEYS.all);
  const { checkoutUrl } = await createPaymentMethodSetup();
  if (!checkoutUrl) throw new Error('Unable to complete the request.');
  if (!isWanted()) return null;
  const end = await openBrowserSession(checkoutUrl, PAYMENT_METHOD_RETURN_URL);
  const cards = await refetchPaymentMethods();
  if (!isPaymentSetupComplete(end)) return null;

  const added = cards.filter(({ id }) => !before?.some((known) => known.id === id));
  if (added.length === 0) return null;
  return { card: added.length === 1 ? added[0] : undefined };
}
