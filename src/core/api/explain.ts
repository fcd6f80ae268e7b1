import { UNEXPLAINED_MESSAGE } from './appError';
import { messageOf } from './messageOf';

/** How the phone's modules name their refusals. */
const MODULE_ERROR_PREFIX = 'ERR_';

/** Whether its message is for developers only: the language's own words, the browser's, or those of a phone's module. */
export function isTechnical(error: unknown): boolean {
  const { code } = (error ?? {}) as { code?: unknown };
  const isBrowsers = globalThis.DOMException !== undefined && error instanceof DOMException;
  return (
    error instanceof TypeError ||
    isBrowsers ||
    (typeof code === 'string' && code.startsWith(MODULE_ERROR_PREFIX))
  );
}

/** What to tell of a failure: the server's reason, or the screen's own words where it gave none. */
export function explain(error: unknown, ownWords: string = UNEXPLAINED_MESSAGE): string {
  const message = isTechnical(error) ? '' : messageOf(error);
  return message && message !== UNEXPLAINED_MESSAGE ? message : ownWords;
}
