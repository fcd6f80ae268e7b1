import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { askForNotifications } from '#/core/notifications/notificationQuestion';
import { useTranslation } from '#/core/texts/I18nProvider';
import { showAlert } from '#/platform/alert';
import { getNotificationPermission } from '#/platform/notificationPermission';
import { visitAppSettings } from '#/platform/systemSettings';

/** Whether the phone shows our notifications. People change that outside the app, too. */
export function useNotificationPermission() {
  const t = useTranslation('Notifications.alert');
  const [isBlocked, setIsBlocked] = useState(false);

  useEffect(() => {
    const read = () =>
      getNotificationPermission()
        .then(({ status }) => setIsBlocked(status !== 'granted'))
        .catch((error: unknown) => console.warn('The permission is unknown', messageOf(error)));
    void read();
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') void read();
    });
    return () => returns.remove();
  }, []);

  const findPermission = async () => {
    const found = await getNotificationPermission();
    if (found.status === 'granted') return found;
    const answer = await askForNotifications(found);
    if (answer.wasAsked) return answer;
    if (await visitAppSettings()) return getNotificationPermission();
    showAlert(t('disabledTitle'), t('disabledMessage'));
    return found;
  };

  /** Asks the person where the system lets us, or else leads to its settings. True once notifications are allowed. */
  const askForPermission = async () => {
    const isGranted = (await findPermission()).status === 'granted';
    setIsBlocked(!isGranted);
    return isGranted;
  };

  return { isBlocked, askForPermission };
}
