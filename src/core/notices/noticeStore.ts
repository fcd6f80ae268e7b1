import { create } from 'zustand';
import { API_ERROR_CODES, isUnauthorizedError } from '#/core/api/appError';
import { explain } from '#/core/api/explain';
import { withoutFieldNames } from '#/core/api/fieldNames';
import { onPersonLeaves } from '#/core/session/personLeaves';
import type { TranslationKey } from '#/core/texts/keys';
import type { TextParameters } from '#/core/texts/translate';

/** Good news comes from the dictionary, failures bring their own words. */
type Notice =
  { tone: 'success'; key: TranslationKey; values?: TextParameters } | { tone: 'error'; message: string };

/** The short notice at the foot of the app. It outlives the screen on which it was caused. */
export const useNotice = create<{ notice: Notice | null; showing: number }>()(() => ({
  notice: null,
  showing: 0,
}));

/** The same words said again are a showing of their own, with its whole time. */
const show = (notice: Notice) => useNotice.setState(({ showing }) => ({ notice, showing: showing + 1 }));

export function showNotice(key: TranslationKey, values?: TextParameters): void {
  show({ tone: 'success', key, values });
}

/** The end of a session shows by itself, until something is tried without it. */
let isSessionOver = false;

/** For what a person asked for and doesn't get. `message` is for who may be somewhere else by now. */
export function showFailure(error: unknown, message = explain(error)): void {
  const wasCancelled = (error as { code?: unknown } | null)?.code === API_ERROR_CODES.CANCELED;
  if (wasCancelled || (isSessionOver && isUnauthorizedError(error))) return;
  show({ tone: 'error', message: withoutFieldNames(message) });
}

/** Also for whoever tries again: what failed before is no news then. */
export function dismissNotice(): void {
  isSessionOver = false;
  useNotice.setState({ notice: null });
}

onPersonLeaves(() => {
  dismissNotice();
  isSessionOver = true;
});
