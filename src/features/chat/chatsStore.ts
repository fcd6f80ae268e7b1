import { create } from 'zustand';

export interface ChatConversation {
  id: string;
  /** By participant. */
  unreadCount: Record<string, number>;
}

interface Chats {
  /** As the back end keeps them, the most recently active first. */
  remoteConversations: ChatConversation[];
}

export const useChatsStore = create<Chats>()(() => ({ remoteConversations: [] }));
