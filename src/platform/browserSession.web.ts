import type { BrowserSessionEnd } from './browserSession';

const WATCH_MS = 300;

/** A window of its own, which sends the return address to this one. */
export async function openBrowserSession(
  page: string | (() => Promise<string>),
  returnAddress: string,
): Promise<BrowserSessionEnd> {
  const address = typeof page === 'string' ? page : await page();
  // Under one name: a second session takes over the window of the first.
  const opened = window.open(address, 'session', 'popup,width=440,height=720');
  if (!opened) throw new Error('Your browser blocked the page. Allow pop-up windows, and try again.');
  opened.focus();

  return new Promise((resolve) => {
    const end = (how: BrowserSessionEnd) => {
      clearInterval(watch);
      window.removeEventListener('message', hear);
      opened.close();
      resolve(how);
    };
    const hear = ({ source, data }: MessageEvent) => {
      if (source !== opened || typeof data !== 'string' || !data.startsWith(returnAddress)) return;
      end({ type: 'success', url: data });
    };
    const watch = setInterval(() => {
      if (opened.closed) end({ type: 'closed' });
    }, WATCH_MS);
    window.addEventListener('message', hear);
  });
}

/** Only phones hand such addresses to the app. */
export const getPageReturn = (_address: string): null => null;
