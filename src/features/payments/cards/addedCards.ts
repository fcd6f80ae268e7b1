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

/** What waits for a card while its page is open: the system may end the app behind it, and then starts it anew. */
interface Waiting {
  /** The cards that there were. Null when nobody could tell. */
  known: string[] | null;
  /** Where the page was opened: a route with its parameters. */
  opener: string;
}

export interface AddedCard {
  /** Absent while the server doesn't list it yet, or when several have come at once. */
  card?: PaymentMethod;
}

/**
 * Opens the page on which a card is entered. Null when none was. After a new start, its return leads to `opener`. `isWanted`
 * says whether somebody still waits for it. `onEntered` comes before the card is looked for, which can take a while.
 */
export async function enterCard(
  page: string,
  opener: string,
  isWanted: () => boolean,
  onEntered?: () => void,
): Promise<AddedCard | null> {
  const known = await askForKnownCards();
  warnOfFailure(secureStoreStorage.setItem(KEY, JSON.stringify({ known, opener } satisfies Waiting)));
  const end = await openBrowserSession(page, PAYMENT_METHOD_RETURN_URL);
  const isComplete = isPaymentSetupComplete(end);
  // Android may have made the activity anew behind the page: the screen that it opens then tells of the card.
  if (!isComplete || isWanted()) warnOfFailure(secureStoreStorage.removeItem(KEY));
  if (isComplete) {
    onEntered?.();
    return { card: await findAddedCard(known) };
  }
  await refetchPaymentMethods();
  return null;
}

const findWaiting = async () =>
  JSON.parse((await secureStoreStorage.getItem(KEY)) ?? 'null') as Waiting | null;

/** The route to which the page's return address leads when it starts the app. Null for a link from anywhere else. */
export async function findCardOpener(returned: string): Promise<string | null> {
  const { opener } = (await findWaiting()) ?? {};
  if (!opener) return null;
  const [, outcome = ''] = returned.split('?');
  return `${opener}&${outcome}`;
}

/** After such a start: null for a link from anywhere else. */
export async function takeAddedCard(): Promise<AddedCard | null> {
  const waiting = await findWaiting();
  if (!waiting) return null;
  await secureStoreStorage.removeItem(KEY);
  return { card: await findAddedCard(waiting.known) };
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

function warnOfFailure(stored: Promise<void>): void {
  stored.catch((error: unknown) => console.warn('The way to a card could not be kept', messageOf(error)));
}
