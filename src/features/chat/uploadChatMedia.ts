import { messageOf } from '#/core/api/messageOf';
import { isLocalMediaUri } from '#/core/images/imageSource';
import type { UploadAsset } from '#/features/media/uploads/records';
import { uploadChatAttachment, uploadPublicImage } from '#/features/media/uploads/service';
import { CHAT_MEDIA_TYPES, type ChatMedia } from './records';

type MediaType = ChatMedia['type'];
type Kind = readonly [extension: string, mimeType: string];

const JPEG: Kind = ['jpg', 'image/jpeg'];

/** By a file's ending. */
const KINDS: Readonly<Record<string, Kind>> = {
  png: ['png', 'image/png'],
  jpg: JPEG,
  jpeg: JPEG,
  webp: ['webp', 'image/webp'],
  gif: ['gif', 'image/gif'],
  heic: ['heic', 'image/heic'],
  heif: ['heif', 'image/heif'],
  mp4: ['mp4', 'video/mp4'],
  mov: ['mov', 'video/quicktime'],
  m4v: ['m4v', 'video/mp4'],
  m4a: ['m4a', 'audio/mp4'],
  aac: ['aac', 'audio/aac'],
  mp3: ['mp3', 'audio/mpeg'],
  wav: ['wav', 'audio/wav'],
};

/** For a file whose ending says nothing, as those that a browser holds. */
const USUAL_KINDS: Readonly<Record<MediaType, Kind>> = {
  video: ['mp4', 'video/mp4'],
  audio: ['m4a', 'audio/mp4'],
  image: JPEG,
  gallery: JPEG,
  post: JPEG,
};

export function getMediaUploadConfig(uri: string, type: MediaType): Kind {
  const [path = ''] = uri.split('?');
  const extension = path.slice(path.lastIndexOf('.') + 1).toLowerCase();
  return (Object.hasOwn(KINDS, extension) && KINDS[extension]) || USUAL_KINDS[type];
}

/** The same media with addresses that everybody can open. What lies on the web already stays where it is. */
export async function uploadChatMedia(media: ChatMedia): Promise<ChatMedia> {
  if (!media.images?.length) return { ...media, url: await uploadFile(media.url, media.type) };
  const images = await Promise.all(media.images.map((uri) => uploadFile(uri, CHAT_MEDIA_TYPES.IMAGE)));
  return { ...media, images, url: images[0] ?? media.url };
}

/** Where what this phone has uploaded lies on it, by its address on the web. */
const ownFiles = new Map<string, string>();

/** One's own pictures are here already: shown from the web, they would flash once the message is stored. */
export function nearestFile(address: string): string {
  return ownFiles.get(address) ?? address;
}

async function uploadFile(uri: string, type: MediaType): Promise<string> {
  if (!isLocalMediaUri(uri)) return uri;
  const address = await upload(uri, type);
  ownFiles.set(address, uri);
  return address;
}

async function upload(uri: string, type: MediaType): Promise<string> {
  const [extension, mimeType] = getMediaUploadConfig(uri, type);
  const name = Math.random().toString(36).slice(2, 8);
  const asset: UploadAsset = { uri, mimeType, filename: `chat-${Date.now()}-${name}.${extension}` };

  if (type !== CHAT_MEDIA_TYPES.VIDEO && type !== CHAT_MEDIA_TYPES.AUDIO) {
    try {
      return await uploadPublicImage(asset);
    } catch (error) {
      // Attachments may be larger.
      console.warn('Server image upload failed, falling back to chat attachment storage:', messageOf(error));
    }
  }
  return uploadChatAttachment(asset);
}
