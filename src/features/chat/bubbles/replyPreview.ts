import type { TranslationFunction } from '#/core/texts/translate';
import { CHAT_MEDIA_TYPES, CHAT_SENDER, type ChatQuote } from '../records';

/** One line that stands for a quoted message. */
export function getReplyPreviewText(
  { sender, text, media, isUnsent }: Pick<ChatQuote, 'sender' | 'text' | 'media' | 'isUnsent'>,
  artistName: string | undefined,
  t: TranslationFunction<'Chats'>,
): string {
  if (isUnsent) return getUnsentNotice(sender, artistName, t);
  const isVideo = media?.type === CHAT_MEDIA_TYPES.VIDEO;
  return text || t(isVideo ? 'thread.messageActions.video' : 'thread.messageActions.photo');
}

/** What stands in the place of a message that was taken back. */
export function getUnsentNotice(
  sender: ChatQuote['sender'],
  artistName: string | undefined,
  t: TranslationFunction<'Chats'>,
): string {
  if (sender === CHAT_SENDER.USER) return t('thread.messageActions.youUnsentMessage');
  const name = artistName || t('thread.messageActions.artistFallback');
  return t('thread.messageActions.artistUnsentMessage', { name });
}
