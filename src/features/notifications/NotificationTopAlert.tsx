import { useEffect } from 'react';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { setTabUnread } from '#/core/navigation/unreadTabs';
import { useSession } from '#/core/session/sessionStore';
import { useHasBeenDrawn } from '#/core/startup/useHasBeenDrawn';
import { useConversationsSubscription } from '../chat/useConversations';
import { useNotifications } from './useNotifications';

/** Watches for new activity and messages and announces them; draws nothing itself. */
export function NotificationTopAlert() {
  const hasBeenDrawn = useHasBeenDrawn();
  useConversationsSubscription({ isWanted: hasBeenDrawn });
  useUnreadActivity(hasBeenDrawn);
  return null;
}

function useUnreadActivity(isWanted: boolean): void {
  const { user } = useSession();
  const { unreadCount } = useNotifications((isWanted && user?.id) || null);
  useEffect(() => setTabUnread(BOTTOM_TABS.ACTIVITY, unreadCount > 0), [unreadCount]);
}
