import { UNEXPLAINED_MESSAGE } from './appError';
import { messageOf } from './messageOf';

/** What to tell of a failure: the server's reason, or the screen's own words where it gave none. */
export function explain(error: unknown, ownWords: string): string {
  const message = messageOf(error);
  return message && message !== UNEXPLAINED_MESSAGE ? message : ownWords;
}
