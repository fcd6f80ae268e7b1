import { messageOf } from '#/core/api/messageOf';
import { onPersonLeaves } from '#/core/session/personLeaves';
import { type PutAnswer, putFile } from '#/platform/files';
import type { OnUploadProgress } from './records';
import { UPLOAD_ERROR_CODES } from './uploadErrors';

/** However long an upload takes, it goes on as long as bytes move and the person is signed in. */
export const STALLED_AFTER_MS = 120_000;

interface Upload {
  uri: string;
  url: string;
  headers: Record<string, string>;
  onProgress?: OnUploadProgress;
}

/** Brings a file to the address that the back end has signed for it. The caller judges the status. */
export async function putUpload({ onProgress, ...file }: Upload): Promise<PutAnswer> {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const waitAnew = () => {
    clearTimeout(timer);
    timer = setTimeout(() => controller.abort(), STALLED_AFTER_MS);
  };
  const onSent = (bytes: number, total: number) => {
    waitAnew();
    if (total > 0) onProgress?.(bytes / total);
  };

  const forgetPerson = onPersonLeaves(() => controller.abort());
  waitAnew();
  try {
    return await putFile({ ...file, onSent, signal: controller.signal });
  } catch (error) {
    console.error('An upload broke off', messageOf(error));
    throw new Error(UPLOAD_ERROR_CODES.NETWORK);
  } finally {
    forgetPerson();
    clearTimeout(timer);
  }
}
