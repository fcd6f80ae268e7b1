import { chatDayKey } from '#/core/dates/chatTimes';
import { CHAT_SENDER, type ChatMessage } from '../records';

/** A message with its place among the others. */
export interface ThreadRow {
  /** The same for the copy on this phone and the stored message: the row stays, and its pictures don't flash. */
  key: string;
  message: ChatMessage;
  /** The day stands above it. */
  isFirstOfDay: boolean;
  /** In points. */
  gapAbove: number;
  /** Under the newest one. A list that begins at its end forgets its own padding while all of it fits the screen. */
  gapBelow: number;
  /** It ends a run of the other one's messages: their picture stands beside it. */
  isLastInArtistGroup: boolean;
  /** The thread's last one, by the viewer: it says whether it has been seen. */
  isLastInUserGroup: boolean;
}

export function toThreadRows(messages: ChatMessage[]): ThreadRow[] {
  return messages.map((message, index) => {
    const [older, newer] = [messages[index - 1], messages[index + 1]];
    const day = chatDayKey(message.createdAtMs);
    const isFirstOfDay = day !== '' && day !== chatDayKey(older?.createdAtMs);
    const isOwn = message.sender === CHAT_SENDER.USER;
    return {
      key: message.outgoing?.messageId ?? message.id,
      message,
      isFirstOfDay,
      gapAbove: older?.sender === message.sender && !isFirstOfDay ? 4 : 12,
      gapBelow: newer ? 0 : 12,
      isLastInArtistGroup: !isOwn && (newer?.sender !== message.sender || message.isUnsent === true),
      isLastInUserGroup: isOwn && !newer && !message.isUnsent,
    };
  });
}
