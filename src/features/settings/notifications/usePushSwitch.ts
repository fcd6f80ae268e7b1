import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { QUERY_KEYS } from '#/core/constants/queryKeys';
import { showFailure } from '#/core/notices/noticeStore';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useSwitch } from '#/core/query/switches';
import { useSession } from '#/core/session/sessionStore';
import { useNotificationSettingsStore } from '#/features/notifications/notificationSettingsStore';
import { registerDevice } from '#/features/notifications/registerDevice';
import { getNotificationStatus, updateNotificationStatus } from './service';
import { useNotificationPermission } from './useNotificationPermission';

const statusKey = (profileId: string) => [QUERY_KEYS.SETTINGS, 'notifications', profileId] as const;

/** On when the back end sends notifications to the profile and the phone shows them. */
export function usePushSwitch() {
  const profileId = useSession().user?.profileId ?? '';
  const remembered = useNotificationSettingsStore((state) => state.pushNotificationsEnabled);
  const remember = useNotificationSettingsStore((state) => state.setPushNotificationsEnabled);
  const { isBlocked, askForPermission } = useNotificationPermission();
  const isAsking = useRef(false);

  const { data = remembered, dataUpdatedAt } = useQuery({
    queryKey: statusKey(profileId),
    queryFn: profileId ? () => getNotificationStatus(profileId) : skipToken,
  });
  const { isOn: isWanted, toggle } = useSwitch({
    kind: 'push notifications',
    id: profileId,
    isKnownOn: data,
    knownAt: dataUpdatedAt,
    send: async (id, isOn) => {
      // Also after a failure: the answer alone may have been lost.
      await updateNotificationStatus(id, isOn).finally(
        () => void refreshQueries({ queryKey: statusKey(id) }),
      );
    },
  });
  const isOn = isWanted && !isBlocked;

  useEffect(() => remember(isOn), [remember, isOn]);

  const switchOn = async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    try {
      if (await askForPermission()) {
        if (!isWanted) void toggle();
        void registerDevice();
      }
    } catch (error) {
      showFailure(error);
    }
    isAsking.current = false;
  };

  return { isOn, toggle: () => void (isOn ? toggle() : switchOn()) };
}
