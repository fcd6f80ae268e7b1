import type { TranslationFunction } from '#/core/texts/translate';
import { CHAT_MEDIA_TYPES, type ChatQuote } from '../records';

/** One line that stands for a quoted message. */
export function getReplyPreviewText(
  { text, media }: Pick<ChatQuote, 'text' | 'media'>,
  t: TranslationFunction<'Chats'>,
): string {
  const isVideo = media?.type === CHAT_MEDIA_TYPES.VIDEO;
  return text || t(isVideo ? 'thread.messageActions.video' : 'thread.messageActions.photo');
}
