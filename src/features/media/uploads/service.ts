import { API_ERROR_CODES, AppError } from '#/core/api/appError';
import { graphqlRequest, graphqlRequestFetch } from '#/core/api/graphql';
import {
  getCachedNetworkState,
  refreshCachedNetworkState,
  setCachedNetworkState,
} from '#/core/network/networkState';
import { wait } from '#/platform/phoneClock';
import { guessMimeFromUri, normalizeVideoMimeType, videoExtensionOf } from '../files/fileTypes';
import { getLocalFileSize, MAX_IMAGE_FILE_SIZE_BYTES, prepareUploadFileUri } from '../files/localFiles';
import {
  CONFIRM_IMAGE_UPLOAD_MUTATION,
  CONFIRM_MEDIA_UPLOAD_MUTATION,
  GENERATE_MEDIA_UPLOAD_URL_MUTATION,
  GET_CHAT_ATTACHMENT_UPLOAD_URL_MUTATION,
  GET_IMAGE_UPLOAD_URL_MUTATION,
} from './documents';
import { putUpload } from './putUpload';
import type {
  ImageUploadResult,
  MediaUploadOptions,
  MediaUploadResult,
  OnUploadProgress,
  UploadAsset,
} from './records';
import { estimateProgress } from './simulatedProgress';
import { UPLOAD_ERROR_CODES } from './uploadErrors';

const MEDIA_TIMEOUT_MS = 60_000;
/** The back end may need a while until it sees what has arrived in the store. */
const CONFIRM_RETRY_DELAYS_MS = [0, 800, 2000, 4000];
const PROGRESS_EVERY_MS = 250;

/** Profile pictures, photos of posts, covers, artwork. */
export async function uploadPublicImageResult(
  asset: UploadAsset,
  onProgress?: OnUploadProgress,
): Promise<ImageUploadResult> {
  const uri = await prepareUploadFileUri(asset);
  const size = await getLocalFileSize(uri);
  if (size && size > MAX_IMAGE_FILE_SIZE_BYTES) {
    throw new Error('Image exceeds maximum allowed size of 20MB.');
  }

  const mimeType = asset.mimeType
    .trim()
    .toLowerCase()
    .replace(/^image\/jpg$/, 'image/jpeg');
  const input = { mimeType, filename: asset.filename, isPublic: true };
  const { getImageUploadUrl: target } = await graphqlRequest(GET_IMAGE_UPLOAD_URL_MUTATION, { input });

  if (!size) throw new Error(UPLOAD_ERROR_CODES.FAILED);
  const headers = { 'Content-Type': mimeType };
  const { status } = await putUpload({ uri, url: target.uploadUrl, headers, onProgress });
  onProgress?.(1);
  if (!isOk(status)) throw new Error(UPLOAD_ERROR_CODES.FAILED);

  const { confirmImageUpload: confirmed } = await graphqlRequest(CONFIRM_IMAGE_UPLOAD_MUTATION, {
    input: { key: target.key, isPublic: true },
  });
  if (!confirmed?.success) throw new Error(UPLOAD_ERROR_CODES.CONFIRM_FAILED);
  return { key: confirmed.key || target.key, publicUrl: confirmed.publicUrl || target.publicUrl };
}

/** Answers with the picture's address. */
export async function uploadPublicImage(asset: UploadAsset): Promise<string> {
  return (await uploadPublicImageResult(asset)).publicUrl;
}

/** For the artist with this profile id. */
export function uploadVideoMedia(
  asset: UploadAsset,
  artistId: string,
  options?: MediaUploadOptions,
): Promise<MediaUploadResult> {
  return uploadMedia('VIDEO', () => describeVideo(asset), artistId, options);
}

/** For the artist with this profile id. */
export function uploadAudioMedia(
  asset: UploadAsset,
  artistId: string,
  options?: MediaUploadOptions,
): Promise<MediaUploadResult> {
  return uploadMedia('AUDIO', () => describeAudio(asset), artistId, options);
}

/** A file of a direct message. Answers with its address. */
export async function uploadChatAttachment(asset: UploadAsset): Promise<string> {
  const mimeType = asset.mimeType || guessMimeFromUri(asset.uri, 'application/octet-stream');
  const filename = asset.filename || `chat-attachment-${Date.now()}`;
  const uri = await prepareUploadFileUri({ ...asset, mimeType, filename });
  if ((await getLocalFileSize(uri)) === 0) throw new Error(UPLOAD_ERROR_CODES.FAILED);
  const { getChatAttachmentUploadUrl: target } = await graphqlRequest(
    GET_CHAT_ATTACHMENT_UPLOAD_URL_MUTATION,
    { input: { mimeType, filename } },
  );
  const headers = { 'Content-Type': mimeType, 'x-amz-acl': 'public-read' };
  const { status } = await putUpload({ uri, url: target.uploadUrl, headers });
  // Nothing confirms it later: without a clear yes, the message would lead nowhere.
  if (!isOk(status)) throw new Error(UPLOAD_ERROR_CODES.FAILED);
  return target.publicUrl;
}

const isOk = (status: number) => status >= 200 && status < 300;

function describeVideo(asset: UploadAsset): UploadAsset {
  const mimeType = normalizeVideoMimeType(asset.mimeType, asset.uri);
  const name = asset.filename.trim() || `video-${Date.now()}`;
  const hasEnding = /\.[a-z0-9]+$/i.test(name);
  return { ...asset, mimeType, filename: hasEnding ? name : `${name}.${videoExtensionOf(mimeType)}` };
}

function describeAudio(asset: UploadAsset): UploadAsset {
  return {
    ...asset,
    mimeType: asset.mimeType || guessMimeFromUri(asset.uri, 'audio/mpeg'),
    filename: asset.filename || `audio-${Date.now()}.mp3`,
  };
}

async function uploadMedia(
  type: 'AUDIO' | 'VIDEO',
  describe: () => UploadAsset,
  artistId: string,
  { visibility = 'PUBLIC', onProgress }: MediaUploadOptions = {},
): Promise<MediaUploadResult> {
  const asset = describe();
  const { mimeType, filename } = asset;
  const uri = await prepareUploadFileUri(asset);
  // What the picker tells is what another app says of its file.
  const fileSize = (await getLocalFileSize(uri)) ?? asset.fileSize;
  if (fileSize === 0) throw new Error(UPLOAD_ERROR_CODES.FAILED);
  const { generateMediaUploadUrl: target } = await graphqlRequest(
    GENERATE_MEDIA_UPLOAD_URL_MUTATION,
    { input: { type, mimeType, filename, ...(fileSize && { fileSize }), visibility, artistId } },
    { timeoutMs: MEDIA_TIMEOUT_MS },
  );

  const etag = await putMedia({ uri, url: target.uploadUrl, mimeType, fileSize, onProgress });
  markNetworkOnline();
  const confirmedId = await confirmMedia(target.mediaId, etag);
  return { mediaId: confirmedId || target.mediaId, objectKey: target.objectKey };
}

interface MediaPut {
  uri: string;
  url: string;
  mimeType: string;
  fileSize?: number;
  onProgress?: OnUploadProgress;
}

async function putMedia({ uri, url, mimeType, fileSize, onProgress }: MediaPut): Promise<string> {
  const start = Date.now();
  const timer = setInterval(
    () => onProgress?.(estimateProgress(Date.now() - start, fileSize)),
    PROGRESS_EVERY_MS,
  );
  try {
    const { status, etag } = await putUpload({ uri, url, headers: { 'Content-Type': mimeType } });
    // The confirmation finds out whether a file without a status has arrived.
    if (status !== 0 && !isOk(status)) throw new Error(UPLOAD_ERROR_CODES.FAILED);
    onProgress?.(1);
    return etag?.replaceAll('"', '') || `uploaded-${Date.now()}`;
  } finally {
    clearInterval(timer);
  }
}

async function confirmMedia(mediaId: string, etag: string): Promise<string | null | undefined> {
  let failure: unknown;
  for (const delay of CONFIRM_RETRY_DELAYS_MS) {
    if (delay > 0) await wait(delay);
    await refreshCachedNetworkState();
    markNetworkOnline();
    try {
      const { confirmMediaUpload: confirmed } = await graphqlRequestFetch(
        CONFIRM_MEDIA_UPLOAD_MUTATION,
        { input: { mediaId, etag } },
        MEDIA_TIMEOUT_MS,
      );
      if (confirmed?.success) return confirmed.mediaId;
      failure = new Error(UPLOAD_ERROR_CODES.CONFIRM_FAILED);
    } catch (error) {
      if (!isWorthRetrying(error)) throw error;
      failure = error;
    }
  }
  throw failure;
}

const PASSING_FAILURES: readonly string[] = [
  API_ERROR_CODES.NETWORK,
  API_ERROR_CODES.TIMEOUT,
  API_ERROR_CODES.CANCELED,
];

function isWorthRetrying(error: unknown): boolean {
  return !(error instanceof AppError) || PASSING_FAILURES.includes(error.code);
}

/** After an upload of some minutes, the system may still believe what it has heard before. */
function markNetworkOnline(): void {
  if (!getCachedNetworkState().isOnline) setCachedNetworkState({ isOnline: true });
}
