import { useEffect, useState } from 'react';
import { parseCreatedAtMs } from '#/core/dates/createdAt';
import { useParticipantId } from '#/features/chat/participants';
import type { AppNotification } from '../records';
import type { useNotifications } from '../useNotifications';
import { composeAlert } from './composeAlert';
import { watchForActivity } from './news';
import { withoutPushed } from './pushOrAlert';
import { triggerLocalNotification } from './triggerLocalNotification';

const toNews = ({ id, createdAt }: AppNotification) => ({
  subject: id,
  happenedAt: parseCreatedAtMs(createdAt),
});

type List = Pick<ReturnType<typeof useNotifications>, 'notifications' | 'isLive'>;

/** An alert for everything that happens while the app runs. */
export function useNotificationTopAlert(userId: string | null, { notifications, isLive }: List): void {
  const participantId = useParticipantId();
  const [findNews] = useState(watchForActivity);

  // biome-ignore lint/correctness/useExhaustiveDependencies: as whom somebody goes on is no news
  useEffect(() => {
    const news = findNews(userId, { notifications, isLive });
    for (const notification of withoutPushed(news, toNews)) {
      const { title, body } = composeAlert(notification);
      void triggerLocalNotification(title, body, { ...notification, participantId });
    }
  }, [findNews, userId, notifications, isLive]);
}
