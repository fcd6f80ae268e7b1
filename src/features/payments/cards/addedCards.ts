import { messageOf } from '#/core/api/messageOf';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { queryClient } from '#/core/query/queryClient';
import { secureStoreStorage } from '#/core/storage/secureStoreStorage';
import { openBrowserSession } from '#/platform/browserSession';
import { isPaymentSetupComplete } from './paymentMethods';
import { refetchPaymentMethods } from './queries';
import { PAYMENT_METHOD_QUERY_KEYS, PAYMENT_METHOD_RETURN_URL, type PaymentMethod } from './records';

const KEY = SECURE_STORE_KEYS.CARD_SETUP;

/** The page's provider may tell our server a moment after it has sent the person back. */
const CHECKS = 5;
const BETWEEN_CHECKS_MS = 1000;

export interface AddedCard {
  /** Absent while the server doesn't list it yet, or when several have come at once. */
  card?: PaymentMethod;
}

/** Opens the page on which a card is entered. Null when none was. `isWanted` says whether somebody still waits for it. */
export async function enterCard(page: string, isWanted: () => boolean): Promise<AddedCard | null> {
  const known = await askForKnownCards();
  // The system may end the app behind the page, which then starts it anew.
  remember(secureStoreStorage.setItem(KEY, JSON.stringify(known)));
  const end = await openBrowserSession(page, PAYMENT_METHOD_RETURN_URL);
  const isComplete = isPaymentSetupComplete(end);
  // Android may have made the activity anew behind the page: the screen that it opens then tells of the card.
  if (!isComplete || isWanted()) remember(secureStoreStorage.removeItem(KEY));
  if (isComplete) return { card: await findAddedCard(known) };
  await refetchPaymentMethods();
  return null;
}

/** After a start by the page's return address: null for a link from anywhere else. */
export async function takeAddedCard(): Promise<AddedCard | null> {
  const known = await secureStoreStorage.getItem(KEY);
  if (known === null) return null;
  await secureStoreStorage.removeItem(KEY);
  return { card: await findAddedCard(JSON.parse(known)) };
}

/** Null when nobody can tell: then no card counts as the new one. */
async function askForKnownCards(): Promise<string[] | null> {
  const cached = queryClient.getQueryData<PaymentMethod[]>(PAYMENT_METHOD_QUERY_KEYS.all);
  const cards = cached ?? (await refetchPaymentMethods({ retry: false }).catch(() => null));
  return cards?.map(({ id }) => id) ?? null;
}

async function findAddedCard(known: string[] | null): Promise<PaymentMethod | undefined> {
  if (!known) return void (await refetchPaymentMethods({ retry: false }).catch(() => []));
  for (let check = 1; ; check++) {
    // The card is there, whether the list can be read or not.
    const listed = await refetchPaymentMethods({ retry: false }).catch(() => []);
    const added = listed.filter(({ id }) => !known.includes(id));
    if (added.length > 0 || check === CHECKS) return added.length === 1 ? added[0] : undefined;
    await new Promise((resolve) => setTimeout(resolve, BETWEEN_CHECKS_MS));
  }
}

function remember(stored: Promise<void>): void {
  stored.catch((error: unknown) => console.warn('The way to a card could not be kept', messageOf(error)));
}
