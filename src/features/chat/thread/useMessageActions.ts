import { useState } from 'react';
import { Keyboard } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { useHaptics } from '#/core/haptics/useHaptics';
import { showFailure, showNotice } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { copyText } from '#/platform/clipboard';
import type { BubbleFrame } from '../bubbles/Bubble';
import type { MessageAction } from '../messageActions/MessageActions';
import type { ChatMessage } from '../records';
import { setMessageReaction } from '../service';
import { takeBackMessage } from '../takeBackMessage';

interface MessageActionsOptions {
  conversationId: string;
  messages: ChatMessage[];
  onReply: (message: ChatMessage) => void;
  onForward: (message: ChatMessage) => void;
  onReport: (message: ChatMessage) => void;
}

/** What a long press on a message offers. What it changes shows at once, and is taken back when it's refused. */
export function useMessageActions({
  conversationId,
  messages,
  onReply,
  onForward,
  onReport,
}: MessageActionsOptions) {
  const t = useTranslation('Chats');
  const { mediumImpact } = useHaptics();
  const [focus, setFocus] = useState<{ id: string; layout: BubbleFrame } | null>(null);
  // It may have been taken back meanwhile.
  const message = messages.find(({ id, isUnsent }) => id === focus?.id && !isUnsent);

  const save = (change: Promise<void>) =>
    void change.catch((error: unknown) => {
      console.error('A message could not be changed:', messageOf(error));
      showFailure(t('changeFailed'));
    });
  const copy = async ({ text }: ChatMessage) => {
    if (!text) return;
    await copyText(text).then(() => showNotice('Common.copied'), showFailure);
  };

  return {
    focused: focus && message ? { message, layout: focus.layout } : null,
    open: ({ id }: ChatMessage, layout: BubbleFrame) => {
      Keyboard.dismiss();
      mediumImpact();
      setFocus({ id, layout });
    },
    close: () => setFocus(null),
    react: (emoji: string) => {
      if (!message) return;
      save(setMessageReaction(conversationId, message.id, emoji === message.reaction ? null : emoji));
    },
    act: (action: MessageAction) => {
      if (!message) return;
      if (action === 'reply') onReply(message);
      else if (action === 'copy') void copy(message);
      else if (action === 'forward') onForward(message);
      else if (action === 'report') onReport(message);
      else save(takeBackMessage(conversationId, message.id));
    },
  };
}
