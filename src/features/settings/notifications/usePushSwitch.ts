import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { QUERY_KEYS } from '#/core/constants/queryKeys';
import { showFailure } from '#/core/notices/noticeStore';
import { queryClient } from '#/core/query/queryClient';
import { useSwitches } from '#/core/query/switches';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useNotificationSettingsStore } from '#/features/notifications/notificationSettingsStore';
import { registerDevice } from '#/features/notifications/registerDevice';
import { showAlert } from '#/platform/alert';
import { getNotificationPermission, requestNotificationPermission } from '#/platform/notificationPermission';
import { visitAppSettings } from '#/platform/systemSettings';
import { getNotificationStatus, updateNotificationStatus } from './service';

const statusKey = (profileId: string) => [QUERY_KEYS.SETTINGS, 'notifications', profileId] as const;

/** Whether the back end sends notifications to the profile. Switching them on needs the system's permission. */
export function usePushSwitch() {
  const t = useTranslation('Notifications.alert');
  const profileId = useSession().user?.profileId ?? '';
  const remembered = useNotificationSettingsStore((state) => state.pushNotificationsEnabled);
  const remember = useNotificationSettingsStore((state) => state.setPushNotificationsEnabled);
  const isAsking = useRef(false);

  const { data = remembered, dataUpdatedAt } = useQuery({
    queryKey: statusKey(profileId),
    queryFn: profileId ? () => getNotificationStatus(profileId) : skipToken,
  });
  const switches = useSwitches({
    kind: 'push notifications',
    isKnownOn: () => data,
    knownAt: dataUpdatedAt,
    send: async (id, isOn) => {
      await updateNotificationStatus(id, isOn);
      // An answer on its way may not know of the change.
      await queryClient.cancelQueries({ queryKey: statusKey(id) });
      queryClient.setQueryData(statusKey(id), isOn);
    },
  });
  const isOn = switches.isOn(profileId);

  useEffect(() => remember(isOn), [remember, isOn]);

  const askForPermission = async () => {
    const { status, canAskAgain } = await getNotificationPermission();
    if (status === 'granted') return true;
    if (status !== 'denied' || canAskAgain)
      return (await requestNotificationPermission()).status === 'granted';
    if (await visitAppSettings()) return (await getNotificationPermission()).status === 'granted';
    showAlert(t('disabledTitle'), t('disabledMessage'));
    return false;
  };

  const switchOn = async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    try {
      if (await askForPermission()) {
        void switches.toggle(profileId);
        void registerDevice();
      }
    } catch (error) {
      showFailure(error);
    }
    isAsking.current = false;
  };

  return { isOn, toggle: () => void (isOn ? switches.toggle(profileId) : switchOn()) };
}
