import { pickMedia } from '#/platform/photoPicker';
import { CHAT_MEDIA_TYPES, type ChatMedia } from '../records';

/** So many pictures fit into a message. */
const LIMIT = 10;

/** One video, or one or several pictures. Null when nothing was chosen. */
export async function pickAttachment(): Promise<ChatMedia | null> {
  const picked = (await pickMedia(LIMIT)).slice(0, LIMIT);
  const video = picked.find(({ isVideo }) => isVideo);
  if (video) return { type: CHAT_MEDIA_TYPES.VIDEO, url: video.uri };
  const [first, ...others] = picked.map(({ uri }) => uri);
  if (!first) return null;
  return others.length > 0
    ? { type: CHAT_MEDIA_TYPES.GALLERY, url: first, images: [first, ...others] }
    : { type: CHAT_MEDIA_TYPES.IMAGE, url: first };
}
