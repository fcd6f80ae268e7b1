import { useRef, useState } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { showNotice } from '#/core/notices/noticeStore';
import { DM_OUT_OF_MESSAGES } from '../access/records';
import { getCurrentParticipantId, resolveConversationId } from '../participants';
import type { ChatMessage } from '../records';
import { discardMessage, sendMessage } from '../sendMessage';
import { createMessageId } from '../service';

/** Sends the words and the files of a message to somebody else. Nothing of it stays there when it fails. */
export function useForwarding({ id, text, media }: ChatMessage, onSent: () => void) {
  const { submit, isSubmitting, isWanted } = useSubmissionWithNotice({ about: `forward ${id}` });
  const [isOutOfMessages, setIsOutOfMessages] = useState(false);
  /** By artist: when an answer was lost, the same message isn't paid for again. */
  const messageIds = useRef<Record<string, string>>({});

  const send = async (artistId: string) => {
    const messageId = messageIds.current[artistId] ?? createMessageId();
    messageIds.current[artistId] = messageId;
    try {
      await sendMessage(artistId, { text, media }, messageId);
      showNotice('Chats.thread.sendTo.sent');
      if (isWanted()) onSent();
    } catch (error) {
      const conversationId = resolveConversationId(artistId, getCurrentParticipantId());
      if (conversationId) discardMessage(conversationId, messageId);
      if (!messageOf(error).includes(DM_OUT_OF_MESSAGES)) throw error;
      setIsOutOfMessages(true);
    }
  };

  return {
    send: (artistId: string) => void submit(() => send(artistId)),
    isSending: isSubmitting,
    isOutOfMessages,
    closeOutOfMessages: () => setIsOutOfMessages(false),
  };
}
