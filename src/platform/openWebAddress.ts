import { Linking } from 'react-native';

/** Outside the app: in the system's browser, or for a browser in a page of its own. */
export function openWebAddress(url: string): void {
  Linking.openURL(url).catch((error: unknown) => {
    console.error('Nothing opens this address', url, error instanceof Error ? error.message : error);
  });
}
