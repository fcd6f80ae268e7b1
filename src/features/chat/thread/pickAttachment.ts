import { compressImageForUpload } from '#/features/media/files/compressImageForUpload';
import { leaveOutUnreadable } from '#/features/media/photos/leaveOutUnreadable';
import { type PickedFile, pickMedia } from '#/platform/photoPicker';
import { CHAT_MEDIA_TYPES, type ChatMedia } from '../records';

/** So many pictures fit into a message. */
const LIMIT = 10;

/** One video, or one or several pictures. Null when nothing was chosen, or nothing that can be opened. */
export async function pickAttachment(onUnreadable: () => void): Promise<ChatMedia | null> {
  const picked = (await pickMedia(LIMIT)).slice(0, LIMIT);
  const video = picked.find(({ isVideo }) => isVideo);
  if (video) return { type: CHAT_MEDIA_TYPES.VIDEO, url: video.uri };
  const pictures: string[] = [];
  // One after the other: a large photo needs much memory.
  for (const picture of await leaveOutUnreadable(picked, onUnreadable)) pictures.push(await prepare(picture));
  const [first, ...others] = pictures;
  if (!first) return null;
  return others.length > 0
    ? { type: CHAT_MEDIA_TYPES.GALLERY, url: first, images: [first, ...others] }
    : { type: CHAT_MEDIA_TYPES.IMAGE, url: first };
}

/** Small enough for a message. A GIF would stand still. */
async function prepare({ uri, mimeType = '' }: PickedFile): Promise<string> {
  if (mimeType === 'image/gif') return uri;
  return (await compressImageForUpload({ uri, mimeType, filename: '' })).uri;
}
