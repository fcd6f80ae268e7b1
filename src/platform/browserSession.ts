import { openAuthSessionAsync } from 'expo-web-browser';

export type BrowserSessionEnd =
  /** The page led to an address that begins with the return address. */
  | { type: 'success'; url: string }
  /** The person closed it, or went back to the app by themselves. */
  | { type: 'closed' };

let awaitedAddress: string | null = null;

/**
 * Shows a page of somebody else's over the app, for paying or signing in, until it leads to the return address. It
 * rejects with a message for the person when no page opens: browsers open one only within seconds after a press.
 */
export async function openBrowserSession(
  page: string,
  returnAddress: string,
  /** Whether the page stands beside the app among those that are open, and not in it. */
  createTask = true,
): Promise<BrowserSessionEnd> {
  awaitedAddress = returnAddress;
  try {
    const options = { useProxyActivity: false, createTask };
    const result = await openAuthSessionAsync(page, returnAddress, options);
    return result.type === 'success' ? { type: 'success', url: result.url } : { type: 'closed' };
  } finally {
    awaitedAddress = null;
  }
}

/** The system hands the same address to the router, which would leave the screen for it. */
export function isAwaitedBySession(address: string): boolean {
  return awaitedAddress !== null && address.startsWith(awaitedAddress);
}
