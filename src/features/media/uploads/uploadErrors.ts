import { explain } from '#/core/api/explain';
import { messageOf } from '#/core/api/messageOf';
import type { TranslationFunction } from '#/core/texts/translate';

/** The messages of the errors with which an upload itself fails. Its requests fail with an `AppError`. */
export const UPLOAD_ERROR_CODES = {
  NETWORK: 'UPLOAD_NETWORK_ERROR',
  FAILED: 'UPLOAD_FAILED',
  CONFIRM_FAILED: 'UPLOAD_CONFIRM_FAILED',
  INVALID_VIDEO: 'UPLOAD_INVALID_VIDEO',
} as const;

/** Its message is a code, which nobody should have to read. */
export const isUploadError = (error: unknown): boolean =>
  Object.values<string>(UPLOAD_ERROR_CODES).includes(messageOf(error));

/** What to tell somebody whose profile couldn't be saved together with its new photo. */
export function resolveSaveErrorMessage(
  error: unknown,
  t: TranslationFunction<'EditProfile'>,
  unknownError: string = t('errorMessage'),
): string {
  const message = error instanceof Error ? explain(error) : '';
  switch (message) {
    case UPLOAD_ERROR_CODES.NETWORK:
      return t('photoUploadNetworkError');
    case UPLOAD_ERROR_CODES.FAILED:
      return t('photoUploadError');
    case UPLOAD_ERROR_CODES.CONFIRM_FAILED:
      return t('photoUploadConfirmError');
    default:
      return explain(error, unknownError);
  }
}
