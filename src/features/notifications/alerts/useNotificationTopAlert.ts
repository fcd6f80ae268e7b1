/*
 * Raises a system notification for each entry that the kept finder reports as new and
 * withoutPushed lets through. The effect runs again when the user, the list or `isLive` changes,
 * and the whole entry travels along as data.
 */
import { useEffect, useState } from 'react';
import { useParticipantId } from '#/features/chat/participants';
import type { useNotifications } from '../useNotifications';
import { composeAlert } from './composeAlert';
import { watchForActivity } from './news';
import { withoutPushed } from './pushOrAlert';
import { triggerLocalNotification } from './triggerLocalNotification';

type List = Pick<ReturnType<typeof useNotifications>, 'notifications' | 'isLive'>;

/** An alert for everything that happens while the app runs. */
export function useNotificationTopAlert(userId: string | null, { notifications, isLive }: List): void {
  const participantId = useParticipantId();
  const [findNews] = useState(watchForActivity);

  // biome-ignore lint/correctness/useExhaustiveDependencies: as whom somebody goes on is no news
  useEffect(() => {
    // A changed participantId alone doesn't bring the effect here; a run takes the value of its
    // own render.
    const news = findNews(userId, { notifications, isLive });
    for (const notification of withoutPushed(news, ({ id }) => id)) {
      const { title, body } = composeAlert(notification);
      void triggerLocalNotification(title, body, { ...notification, participantId });
    }
  }, [findNews, userId, notifications, isLive]);
}
