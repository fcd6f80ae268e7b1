import { messageOf } from '#/core/api/messageOf';
import { writeJpeg } from '#/platform/pictureFiles';
import type { UploadAsset } from '../uploads/records';
import { toJpegFilename } from './fileTypes';

const IMAGE_UPLOAD_MAX_EDGE = 1920;
const IMAGE_UPLOAD_JPEG_QUALITY = 0.8;

/** A JPEG of at most 1920 pixels a side. What can't be read goes as it is. */
export async function compressImageForUpload(asset: UploadAsset): Promise<UploadAsset> {
  try {
    const uri = await writeJpeg(asset.uri, {
      maxEdge: IMAGE_UPLOAD_MAX_EDGE,
      quality: IMAGE_UPLOAD_JPEG_QUALITY,
    });
    return { uri, mimeType: 'image/jpeg', filename: toJpegFilename(asset.filename) };
  } catch (error) {
    console.warn('A picture is uploaded as it is', messageOf(error));
    return asset;
  }
}
