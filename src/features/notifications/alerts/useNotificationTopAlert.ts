import { useEffect, useState } from 'react';
import { parseCreatedAtMs } from '#/core/dates/createdAt';
import { useParticipantId } from '#/features/chat/participants';
import type { useNotifications } from '../useNotifications';
import { composeAlert } from './composeAlert';
import { watchForActivity } from './news';
import { isToldByPush, triggerLocalNotification } from './triggerLocalNotification';

type List = Pick<ReturnType<typeof useNotifications>, 'notifications' | 'isLive'>;

/** An alert for everything that happens while the app runs. */
export function useNotificationTopAlert(userId: string | null, { notifications, isLive }: List): void {
  const participantId = useParticipantId();
  const [findNews] = useState(watchForActivity);

  // biome-ignore lint/correctness/useExhaustiveDependencies: as whom somebody goes on is no news
  useEffect(() => {
    for (const notification of findNews(userId, { notifications, isLive })) {
      if (isToldByPush(parseCreatedAtMs(notification.createdAt))) continue;
      const { title, body } = composeAlert(notification);
      void triggerLocalNotification(title, body, { ...notification, participantId });
    }
  }, [findNews, userId, notifications, isLive]);
}
