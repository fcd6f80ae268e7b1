/*
 * Works out afresh on each render which tabs need an unread mark, from two sources: the count of
 * notifications, and the conversations in the chats store.
 */
import { BOTTOM_TABS, type BottomTab } from '#/core/constants/tabs';
import { useSession } from '#/core/session/sessionStore';
import { useHasBeenDrawn } from '#/core/startup/useHasBeenDrawn';
import { useChatsStore } from '../chat/chatsStore';
import { useNotifications } from '../notifications/useNotifications';

/** The tabs that hold something the viewer hasn't seen. */
export function useUnreadTabs(): ReadonlySet<BottomTab> {
  const { user } = useSession();
  const hasBeenDrawn = useHasBeenDrawn();
  const { unreadCount } = useNotifications((hasBeenDrawn && user?.id) || null);
  const viewer = user?.profileId || user?.id;
  // The selector returns a boolean, so store changes that leave the answer alone cause no render.
  // Counts are kept per viewer, and a missing one is 0.
  const hasUnreadChats = useChatsStore(({ remoteConversations }) =>
    remoteConversations.some((chat) => viewer !== undefined && (chat.unreadCount[viewer] ?? 0) > 0),
  );

  const tabs = new Set<BottomTab>();
  if (unreadCount > 0) tabs.add(BOTTOM_TABS.ACTIVITY);
  if (hasUnreadChats) tabs.add(BOTTOM_TABS.CHATS);
  return tabs;
}
