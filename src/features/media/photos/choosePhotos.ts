import { messageOf } from '#/core/api/messageOf';
import { type PickedFile, pickPhotos, requestCamera, takePhoto } from '#/platform/photoPicker';
import { guessMimeFromUri } from '../files/fileTypes';
import { getLocalFileSize, MAX_IMAGE_FILE_SIZE_BYTES } from '../files/localFiles';
import type { UploadAsset } from '../uploads/records';

export const PHOTO_SOURCE = { CAMERA: 'camera', LIBRARY: 'library' } as const;

export type PhotoSource = (typeof PHOTO_SOURCE)[keyof typeof PHOTO_SOURCE];

/** Why there is no photo, although somebody wanted one. */
export type PhotoProblem = 'tooLarge' | 'failed';

/**
 * Empty when the person changed their mind. A photo that is too large refuses the others that came with it. Some systems
 * let people choose more than the limit.
 */
export async function choosePhotos(
  source: PhotoSource,
  limit = 1,
  /** What is made smaller before it goes up may be of any size. */
  maxBytes = MAX_IMAGE_FILE_SIZE_BYTES,
): Promise<UploadAsset[] | PhotoProblem | 'cameraDenied'> {
  try {
    if (source === PHOTO_SOURCE.CAMERA && !(await requestCamera())) return 'cameraDenied';
    const picked = source === PHOTO_SOURCE.CAMERA ? await takePhoto() : await pickPhotos(limit);
    const photos = await Promise.all(picked.map(toUploadAsset));
    const isTooLarge = photos.some(({ fileSize = 0 }) => fileSize > maxBytes);
    return isTooLarge ? 'tooLarge' : photos;
  } catch (error) {
    console.warn('Failed to pick image:', messageOf(error));
    return 'failed';
  }
}

async function toUploadAsset({ uri, mimeType, fileName, fileSize }: PickedFile): Promise<UploadAsset> {
  return {
    uri,
    mimeType: mimeType || guessMimeFromUri(uri, 'image/jpeg'),
    filename: fileName || `photo-${Date.now()}.jpg`,
    fileSize: fileSize || (await getLocalFileSize(uri)),
  };
}
