/*
 * Translates between MIME types and file endings and names the JPEGs that get uploaded. The video
 * table doubles as the list of accepted video types: a stated type is checked against it first,
 * then one guessed from the URI.
 */
import { UPLOAD_ERROR_CODES } from '../uploads/uploadErrors';

const VIDEO_MIME_TO_EXT: Readonly<Record<string, string>> = {
  'video/mp4': 'mp4',
  'video/quicktime': 'mov',
  'video/webm': 'webm',
  'video/x-msvideo': 'avi',
  'video/x-matroska': 'mkv',
  'video/ogg': 'ogv',
};

const MIME_BY_EXTENSION: Readonly<Record<string, string>> = {
  mov: 'video/quicktime',
  webm: 'video/webm',
  mkv: 'video/x-matroska',
  avi: 'video/x-msvideo',
  ogv: 'video/ogg',
  ogg: 'video/ogg',
  mp4: 'video/mp4',
  m4v: 'video/mp4',
  png: 'image/png',
  webp: 'image/webp',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
};

/**
 * Looks for own keys, so a word such as "constructor" finds nothing inherited. The match is exact:
 * callers trim and lowercase first.
 */
export function videoExtensionOf(mimeType: string): string | undefined {
  return Object.hasOwn(VIDEO_MIME_TO_EXT, mimeType) ? VIDEO_MIME_TO_EXT[mimeType] : undefined;
}

/** By the ending. It knows no sound files: whoever expects one says so with the fallback. */
export function guessMimeFromUri(uri: string, fallback: string): string {
  // "Clip.MOV?x=1" becomes "clip.mov", hence "mov".
  const [path = ''] = uri.toLowerCase().split('?');
  const [, extension = ''] = /\.(\w+)$/.exec(path) ?? [];
  return (Object.hasOwn(MIME_BY_EXTENSION, extension) && MIME_BY_EXTENSION[extension]) || fallback;
}

/** Fails for a picture. */
export function normalizeVideoMimeType(mimeType: string, uri: string): string {
  const given = mimeType.trim().toLowerCase();
  if (videoExtensionOf(given)) return given;
  const guessed = guessMimeFromUri(uri, 'video/mp4');
  // A missing or unknown ending has already become MP4, so this stops known picture endings such
  // as "png".
  if (!videoExtensionOf(guessed)) throw new Error(UPLOAD_ERROR_CODES.INVALID_VIDEO);
  return guessed;
}

/** "photo.png" becomes "photo.jpg". */
export function toJpegFilename(filename: string): string {
  // A dot in first place is part of the name: ".photo" becomes ".photo.jpg".
  const dot = filename.lastIndexOf('.');
  return `${dot > 0 ? filename.slice(0, dot) : filename}.jpg`;
}

/** For a picture that the app has made: "profile-1766511000000.jpg". */
export function getTimestampedImageFilename(prefix: string): string {
  return `${prefix}-${Date.now()}.jpg`;
}
