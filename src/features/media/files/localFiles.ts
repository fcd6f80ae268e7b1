import { copyToCache, downloadToCache, readFileSize } from '#/platform/files';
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

/** Where a video can be cut and looked through: one from the web is downloaded once, what another app holds is copied. */
export async function ensureLocalVideoUri(uri: string): Promise<string> {
  if (/^(?:file|blob|data):/.test(uri)) return uri;
  const [path = ''] = uri.split('?');
  const ending = path.slice(path.lastIndexOf('.') + 1);
  const extension = /^[a-z0-9]{1,5}$/i.test(ending) ? ending : 'mp4';
  if (/^https?:/.test(uri)) return downloadToCache(uri, `video-cache-${numberOf(uri)}.${extension}`);
  copies += 1;
  return copyToCache(toFileUri(uri), `video-copy-${Date.now()}-${copies}.${extension}`);
}

function numberOf(text: string): number {
  let number = 0;
  for (let at = 0; at < text.length; at++) number = (number * 31 + text.charCodeAt(at)) % 2147483647;
  return number;
}
