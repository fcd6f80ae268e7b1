import { UNEXPLAINED_MESSAGE } from '#/core/api/appError';
import { queryClient } from '#/core/query/queryClient';
import { openBrowserSession } from '#/platform/browserSession';
import { isPaymentSetupComplete } from './paymentMethods';
import { refetchPaymentMethods } from './queries';
import { PAYMENT_METHOD_QUERY_KEYS, PAYMENT_METHOD_RETURN_URL, type PaymentMethod } from './records';
import { createPaymentMethodSetup } from './service';

/** The page's provider may tell our server a moment after it has sent the person back. */
const CHECKS = 5;
const BETWEEN_CHECKS_MS = 1000;

export interface AddedCard {
  /** Absent while the server doesn't list it yet, or when several have come at once. */
  card?: PaymentMethod;
}

/** Opens the page on which a card is entered, if it is still wanted by then. Null when none was added. */
export async function addCard(isWanted: () => boolean): Promise<AddedCard | null> {
  const before = queryClient.getQueryData<PaymentMethod[]>(PAYMENT_METHOD_QUERY_KEYS.all);
  const { checkoutUrl } = await createPaymentMethodSetup();
  if (!checkoutUrl) throw new Error(UNEXPLAINED_MESSAGE);
  if (!isWanted()) return null;
  const end = await openBrowserSession(checkoutUrl, PAYMENT_METHOD_RETURN_URL);
  const findAdded = async () =>
    (await refetchPaymentMethods()).filter(({ id }) => !before?.some((known) => known.id === id));

  let added = await findAdded();
  if (!isPaymentSetupComplete(end)) return null;
  for (let check = 1; added.length === 0 && check < CHECKS; check++) {
    await new Promise((resolve) => setTimeout(resolve, BETWEEN_CHECKS_MS));
    added = await findAdded();
  }
  return { card: added.length === 1 ? added[0] : undefined };
}
