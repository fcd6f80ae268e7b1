import { useEffect } from 'react';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { setTabUnread } from '#/core/navigation/unreadTabs';
import { useSession } from '#/core/session/sessionStore';
import { useHasBeenDrawn } from '#/core/startup/useHasBeenDrawn';
import { useConversationsSubscription } from '../chat/useConversations';
import { useChatMessageAlert } from './alerts/useChatMessageAlert';
import { useNotificationTopAlert } from './alerts/useNotificationTopAlert';
import { useNotifications } from './useNotifications';

/** Watches for new activity and messages and announces them; draws nothing itself. */
export function NotificationTopAlert() {
  const hasBeenDrawn = useHasBeenDrawn();
  const userId = useSession().user?.id;
  const activity = useNotifications((hasBeenDrawn && userId) || null);
  const isUnread = activity.unreadCount > 0;
  useEffect(() => setTabUnread(BOTTOM_TABS.ACTIVITY, isUnread), [isUnread]);
  useNotificationTopAlert(userId ?? null, activity);

  useConversationsSubscription({ isWanted: hasBeenDrawn });
  useChatMessageAlert();
  return null;
}
