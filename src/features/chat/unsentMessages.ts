import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { useSessionStore } from '#/core/session/sessionStore';
import { initializeOnce } from '#/core/startup/initializeOnce';
import { createPersistedStore } from '#/core/storage/persistedStore';
import { changeMessages, useChatsStore } from './chatsStore';
import type { ChatMessage } from './records';

/** By their writer's account and conversation: what the back end hasn't taken yet outlives the app. */
type Unsent = Readonly<Record<string, readonly ChatMessage[]>>;

const store = createPersistedStore({
  key: SECURE_STORE_KEYS.UNSENT_MESSAGES,
  name: 'Unsent messages',
  initial: { unsent: {} as Unsent },
  actions: () => ({}),
});

/** Not by `getSavedSession`: it may end the session, which changes the messages. */
const currentWriter = () => useSessionStore.getState().session?.user.id;
const idOf = ({ outgoing }: ChatMessage) => outgoing?.messageId;
const isUnsent = ({ outgoing }: ChatMessage) => outgoing && outgoing.progress !== 'accepted';

type Conversations = Readonly<Record<string, readonly ChatMessage[]>>;

/** What isn't in `before` may not have been read yet: it stays. */
function keepChanges(now: Conversations, before: Conversations): void {
  const writer = currentWriter();
  if (!writer || !store.useStore.getState().hasHydrated) return;
  for (const conversationId of new Set([...Object.keys(before), ...Object.keys(now)])) {
    const { [conversationId]: messages = [] } = now;
    const { [conversationId]: former = [] } = before;
    if (messages === former) continue;
    const key = `${writer} ${conversationId}`;
    const { [key]: kept = [], ...others } = store.useStore.getState().unsent;
    const known = new Set([...former, ...messages].map(idOf));
    const unsent = [...kept.filter((message) => !known.has(idOf(message))), ...messages.filter(isUnsent)];
    if (unsent.length > 0) store.useStore.setState({ unsent: { ...others, [key]: unsent } });
    else if (kept.length > 0) store.useStore.setState({ unsent: others });
  }
}

useChatsStore.subscribe((now, before) => {
  if (now.messagesByConversation !== before.messagesByConversation) {
    keepChanges(now.messagesByConversation, before.messagesByConversation);
  }
});

const restore = initializeOnce(async () => {
  await store.hydrate();
  // Somebody may have been faster.
  keepChanges(useChatsStore.getState().messagesByConversation, {});
}, 'Unsent messages could not be restored');

/** Shows again what the person's last run of the app or session has left, as not sent: only a press sends it. */
export async function showUnsentMessages(): Promise<void> {
  await restore();
  for (const [key, messages] of Object.entries(store.useStore.getState().unsent)) {
    const [writer, conversationId = ''] = key.split(' ');
    if (writer !== currentWriter()) continue;
    changeMessages(conversationId, (held) => {
      const known = new Set(held.flatMap((message) => [message.id, idOf(message)]));
      return [...held, ...messages.filter((message) => !known.has(idOf(message))).map(asNotSent)];
    });
  }
}

const asNotSent = (message: ChatMessage): ChatMessage => ({
  ...message,
  outgoing: message.outgoing && { ...message.outgoing, progress: 'failed' },
});
