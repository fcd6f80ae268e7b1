import { createStore, type StoreApi } from 'zustand';
import { onPersonLeaves } from '#/core/session/personLeaves';
import type { ReplyTarget } from './records';

/** What stands in the field below the comments of one thing. */
export interface Draft {
  text: string;
  /** Null for a comment of its own. */
  replyTarget: ReplyTarget | null;
  /** One text at a time. What is typed meanwhile stays. */
  isSending: boolean;
}

export type CommentDraft = StoreApi<Draft>;

/** What was sent and hasn't arrived, by its place: whoever closes the comments and comes back finds it in the field. */
const unsent = new Map<string, CommentDraft>();

onPersonLeaves((_, mayReturn) => {
  if (!mayReturn) unsent.clear();
});

/** The place is whose comment it is, and on what. */
export function openDraft(place: string): CommentDraft {
  const kept = unsent.get(place);
  const isOver = kept && !kept.getState().isSending && kept.getState().text.trim() === '';
  return kept && !isOver
    ? kept
    : createStore<Draft>(() => ({ text: '', replyTarget: null, isSending: false }));
}

/** Sends what stands there. It leaves the field once it has arrived, and `send` rejects while it hasn't. */
export async function sendDraft(place: string, draft: CommentDraft, send: () => Promise<unknown>) {
  const { text: sent, replyTarget } = draft.getState();
  draft.setState({ isSending: true });
  unsent.set(place, draft);
  try {
    await send();
    unsent.delete(place);
    draft.setState((now) => {
      const text = withoutSent(now.text, sent);
      // What was typed meanwhile goes on answering the same person.
      return { text, replyTarget: text === '' && now.replyTarget === replyTarget ? null : now.replyTarget };
    });
  } finally {
    draft.setState({ isSending: false });
  }
}

/** What was typed on after a text had been sent. A text that was changed stays as it is. */
export function withoutSent(current: string, sent: string): string {
  return current.startsWith(sent) ? current.slice(sent.length).trimStart() : current;
}
