import { copyToCache, readFileSize } from '#/platform/files';
import type { UploadAsset } from '../uploads/records';
import { videoExtensionOf } from './fileTypes';

export const MAX_IMAGE_FILE_SIZE_BYTES = 20 * 1024 * 1024;

/** In bytes; nothing when nobody can tell. */
export async function getLocalFileSize(uri: string): Promise<number | undefined> {
  try {
    return (await readFileSize(uri)) ?? undefined;
  } catch {
    return undefined;
  }
}

/** A bare path gets its scheme. A browser's own addresses ("blob:", "data:") have theirs. */
export function toFileUri(uri: string): string {
  return /^(?:file|content|ph):\/\/|^(?:blob|data):/.test(uri) ? uri : `file://${uri}`;
}

let copies = 0;

/** Where a file can be uploaded from: what another app holds ("content://") is copied first. */
export async function prepareUploadFileUri({ uri, mimeType, filename }: UploadAsset): Promise<string> {
  const location = toFileUri(uri);
  if (!/^(?:content|ph):/.test(location)) return location;
  const [name = ''] = filename.split('?');
  const ending = name.slice(name.lastIndexOf('.') + 1).toLowerCase();
  const extension = videoExtensionOf(mimeType) ?? (/^[a-z0-9]+$/.test(ending) ? ending : 'mp3');
  copies += 1;
  try {
    // Several files of one message are copied in the same millisecond.
    return await copyToCache(location, `artist-media-${Date.now()}-${copies}.${extension}`);
  } catch {
    return location;
  }
}
