import { getDeviceLocale } from '#/core/texts/deviceLocale';
import type { TranslationKey } from '#/core/texts/keys';
import { translate } from '#/core/texts/translate';
import {
  API_ERROR_CODES,
  GENERAL_ERROR_MESSAGE,
  NOT_AUTHORIZED_ACTION_MESSAGE,
  UNEXPLAINED_MESSAGE,
} from './appError';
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

/** What happened before any server could give a reason. */
const OWN_REASONS: Partial<Record<string, TranslationKey>> = {
  [API_ERROR_CODES.NETWORK]: 'Common.failures.network',
  [API_ERROR_CODES.TIMEOUT]: 'Common.failures.timeout',
  [GENERAL_ERROR_MESSAGE]: 'Common.somethingWrong',
  [NOT_AUTHORIZED_ACTION_MESSAGE]: 'Common.failures.notAllowed',
};

const say = (key: TranslationKey) => translate(key, undefined, getDeviceLocale());

/** What to tell of a failure, in the person's language: the server's reason, or the screen's own words where it gave none. */
export function explain(error: unknown, ownWords = say('Common.failures.unexplained')): string {
  if (isTechnical(error)) return ownWords;
  const message = messageOf(error);
  const reason = OWN_REASONS[(error as { code?: string } | null)?.code ?? ''] ?? OWN_REASONS[message];
  if (reason) return say(reason);
  return message && message !== UNEXPLAINED_MESSAGE ? message : ownWords;
}
