import { useWindowDimensions } from 'react-native';
import { useStore } from 'zustand';
import { useKeepNoticesAbove } from '#/design/noticePlace';
import type { ChatMessage } from '../records';
import type { Composer } from './composer';

/** With one line in it, and a little room above: notices hide nothing that is being typed. */
const COMPOSE_BAR_HEIGHT = 56;

/** Of the pictures, or the video, that wait to go out with a message. */
const ATTACHMENT_HEIGHT = 68;

/** Of what can be done with a message that wasn't sent. */
const NOT_SENT_HEIGHT = 40;

/** For the thread: a notice hides neither the bar nor the buttons of a newest message that wasn't sent. */
export function useNoticesAboveBar({ draft }: Composer, messages: readonly ChatMessage[]): void {
  const { fontScale } = useWindowDimensions();
  const hasAttachment = useStore(draft, ({ attachment }) => attachment !== null);
  const hasNewestFailed = messages.at(-1)?.outgoing?.progress === 'failed';
  const height =
    COMPOSE_BAR_HEIGHT + (hasAttachment ? ATTACHMENT_HEIGHT : 0) + (hasNewestFailed ? NOT_SENT_HEIGHT : 0);
  useKeepNoticesAbove(height * Math.max(fontScale, 1));
}
