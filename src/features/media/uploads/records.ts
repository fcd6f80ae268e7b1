/** A file on this device that can be uploaded. */
export interface UploadAsset {
  uri: string;
  /** Empty when whoever made the file didn't tell, like `filename`. */
  mimeType: string;
  filename: string;
  /** In bytes. */
  fileSize?: number;
}

export interface ImageUploadResult {
  /** The storage key, which later requests name. */
  key: string;
  publicUrl: string;
}

/** Of a song's or a video's file. */
export interface MediaUploadResult {
  mediaId: string;
  /** The storage key. */
  objectKey: string;
}

export const MEDIA_VISIBILITY = { PRIVATE: 'PRIVATE', SUBSCRIBERS: 'SUBSCRIBERS', PUBLIC: 'PUBLIC' } as const;

export interface MediaUploadOptions {
  /** Everybody's when left out. */
  visibility?: (typeof MEDIA_VISIBILITY)[keyof typeof MEDIA_VISIBILITY];
  onProgress?: OnUploadProgress;
}

/** Takes a fraction from 0 to 1. */
export type OnUploadProgress = (fraction: number) => void;
