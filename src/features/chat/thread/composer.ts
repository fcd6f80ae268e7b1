import { createStore, type StoreApi } from 'zustand';
import { explain } from '#/core/api/explain';
import { messageOf } from '#/core/api/messageOf';
import { showFailure } from '#/core/notices/noticeStore';
import type { TranslationFunction } from '#/core/texts/translate';
import { isUploadError } from '#/features/media/uploads/uploadErrors';
import { DM_OUT_OF_MESSAGES } from '../access/records';
import type { ChatMedia, ChatMessage, NewMessage } from '../records';
import { discardMessage, putIntoBar, sendAgain, sendMessage } from '../sendMessage';
import { createMessageId } from '../service';

export const CHAT_MAX_MESSAGE_LENGTH = 1000;

export interface Draft {
  /** As it was typed. */
  text: string;
  /** Still on this phone. */
  attachment: ChatMedia | null;
  /** The phone is still getting what was chosen: it goes out with the text, so nothing is sent before. */
  isAttaching: boolean;
  /** The message that this one answers. */
  replyingTo: ChatMessage | null;
}

const EMPTY: Draft = { text: '', attachment: null, isAttaching: false, replyingTo: null };

interface ComposerOptions {
  conversationId: string;
  t: TranslationFunction<'Chats'>;
  /** Told while the thread is there. */
  onOutOfMessages: () => void;
}

export interface Composer {
  draft: StoreApi<Draft>;
  /** Whether the text in the bar is one that has come back. */
  isReturned: () => boolean;
  /** The text and the attachment. */
  send: () => void;
  sendVoiceNote: (note: ChatMedia) => void;
  /** One that is marked as not sent. */
  sendAgain: (message: ChatMessage) => void;
  /** While its thread is there. The answer ends that: what fails later stays in the thread, marked as not sent. */
  open: () => () => void;
}

/** What somebody writes in a thread. A message that fails comes back into the bar, unless there is something else by then. */
export function createComposer({ conversationId, t, onOutOfMessages }: ComposerOptions): Composer {
  const draft = createStore<Draft>(() => EMPTY);
  let isOpen = false;
  /** What came back. Sent once more as it is, it must not arrive twice. */
  let returned: { messageId: string; text: string; attachment: ChatMedia | null } | null = null;

  const tell = (error: unknown) => {
    const reason = isUploadError(error) ? t('thread.uploadFailed') : explain(error);
    if (!isOpen) showFailure(error, t('thread.notSentBecause', { reason }));
    else if (messageOf(error).includes(DM_OUT_OF_MESSAGES)) onOutOfMessages();
    else showFailure(error, reason);
  };
  /** Null when the database couldn't be opened: then nothing can be sent. */
  const newMessageId = () => {
    try {
      return createMessageId();
    } catch (error) {
      tell(error);
      return null;
    }
  };

  const deliver = async (message: NewMessage, messageId: string) => {
    try {
      await sendMessage(conversationId, message, messageId);
    } catch (error) {
      const { text, attachment, isAttaching } = draft.getState();
      const isVoiceNote = message.media?.type === 'audio';
      if (isOpen && !text && !attachment && !isAttaching && !isVoiceNote) {
        returned = { text: message.text ?? '', attachment: message.media ?? null, messageId };
        draft.setState({ text: returned.text, attachment: returned.attachment });
        putIntoBar(conversationId, messageId, true);
      }
      tell(error);
    }
  };

  // What came back is done with once it has left the bar, whether it was sent or taken out.
  draft.subscribe(({ text, attachment }) => {
    if (returned && !text.trim() && !attachment) discardMessage(conversationId, returned.messageId);
  });

  return {
    draft,
    isReturned: () => returned?.text === draft.getState().text.trim(),
    send() {
      const { text, attachment, isAttaching, replyingTo } = draft.getState();
      const trimmed = text.trim();
      if (isAttaching || (!trimmed && !attachment) || text.length > CHAT_MAX_MESSAGE_LENGTH) return;
      const isSameAgain = returned?.text === trimmed && returned.attachment === attachment;
      const messageId = isSameAgain && returned ? returned.messageId : newMessageId();
      if (!messageId) return;
      draft.setState(EMPTY);
      returned = null;
      void deliver(
        {
          text: trimmed || undefined,
          media: attachment ?? undefined,
          replyTo: replyingTo ? quoteOf(replyingTo) : undefined,
        },
        messageId,
      );
    },
    sendVoiceNote(media) {
      const messageId = newMessageId();
      if (messageId) void deliver({ media }, messageId);
    },
    sendAgain: (message) => void sendAgain(conversationId, message).catch(tell),
    open() {
      isOpen = true;
      return () => {
        isOpen = false;
        if (returned) putIntoBar(conversationId, returned.messageId, false);
      };
    },
  };
}

const quoteOf = ({ id, sender, text, media }: ChatMessage) => ({ id, sender, text, media });
