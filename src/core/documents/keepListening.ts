import { AppState } from 'react-native';

const FIRST_WAIT_MS = 2000;
const LONGEST_WAIT_MS = 60_000;

/**
 * A listener of the document database that has failed tells nothing more. This begins a new one after a while, and at
 * once when the person returns to the app. The answer ends it.
 */
export function keepListening(listen: (onFailure: () => void) => () => void): () => void {
  let stop = () => {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waitMs = FIRST_WAIT_MS;

  const begin = () => {
    clearTimeout(timer);
    timer = undefined;
    const begun = Date.now();
    stop = listen(() => {
      // One that is refused fails at once. This one has worked: what ended it may be over soon.
      if (Date.now() - begun > waitMs) waitMs = FIRST_WAIT_MS;
      timer = setTimeout(begin, waitMs);
      waitMs = Math.min(waitMs * 2, LONGEST_WAIT_MS);
    });
  };
  const returns = AppState.addEventListener('change', (state) => {
    if (state === 'active' && timer) begin();
  });
  begin();

  return () => {
    clearTimeout(timer);
    returns.remove();
    stop();
  };
}
