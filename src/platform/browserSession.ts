import { openAuthSessionAsync } from 'expo-web-browser';

export type BrowserSessionEnd =
  /** The page led to an address that begins with the return address. */
  | { type: 'success'; url: string }
  /** The person closed it, or went back to the app by themselves. */
  | { type: 'closed' };

let current: Promise<BrowserSessionEnd> | null = null;

/** Of all pages that this run has opened: one that was left stays among the open apps, and may lead back much later. */
const returnAddresses = new Set<string>();

/**
 * Shows a page of somebody else's, for paying or signing in, until it leads to the return address. It rejects with a
 * message for the person when no page opens: browsers open one only within seconds after a press. On a phone a further
 * press opens nothing while a page is open or opening: both wait for the same end.
 */
export function openBrowserSession(
  page: string | (() => Promise<string>),
  returnAddress: string,
): Promise<BrowserSessionEnd> {
  current ??= open(page, returnAddress).finally(() => {
    current = null;
  });
  return current;
}

async function open(
  page: string | (() => Promise<string>),
  returnAddress: string,
): Promise<BrowserSessionEnd> {
  const address = typeof page === 'string' ? page : await page();
  returnAddresses.add(returnAddress);
  // Otherwise Android ends the page as soon as the person looks at another app, such as the bank's.
  const options = { useProxyActivity: false, showInRecents: true };
  const result = await openAuthSessionAsync(address, returnAddress, options);
  return result.type === 'success' ? { type: 'success', url: result.url } : { type: 'closed' };
}

/**
 * Whether an address that the system hands to the app only ends such a page, "late" when nobody waits for it any more.
 * The router would leave the screen for it.
 */
export function getPageReturn(address: string): 'awaited' | 'late' | null {
  const isReturn = [...returnAddresses].some((returnAddress) => address.startsWith(returnAddress));
  if (!isReturn) return null;
  return current ? 'awaited' : 'late';
}
