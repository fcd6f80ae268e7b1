import { useSubmission } from '#/core/api/useSubmission';
import { askForNotifications } from '#/core/notifications/notificationQuestion';
import { AUTH_ROLES, getAccountKind } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { showAlert } from '#/platform/alert';
import { getNotificationPermission, type NotificationPermission } from '#/platform/notificationPermission';
import { visitAppSettings } from '#/platform/systemSettings';
import { useFanSetUp } from './mutations';
import { ONBOARDING_STEPS } from './onboardingStore';
import { saveNotificationPermissionStatus } from './setupDrafts';
import { useNextStep } from './useNextStep';

type Status = NotificationPermission['status'];

/** Asks for notifications, keeps the answer, and goes on to the next step. */
export function useNotificationPreference() {
  const t = useTranslation('Notifications');
  const kind = getAccountKind(useSession().user?.role);
  const { mutateAsync: setUpFan } = useFanSetUp();
  const goOn = useNextStep();
  const { submit, isSubmitting, errorMessage } = useSubmission({ ownWords: t('errorSave') });

  /** Without a status, the person has yet to answer. */
  const saveAnswer = (getAnswer: () => Promise<Status | null>) =>
    submit(async () => {
      const status = await getAnswer();
      if (!status) return;
      await saveNotificationPermissionStatus(status);
      // Artists and brands tell it with their profile.
      if (kind === AUTH_ROLES.FAN) await setUpFan({ isEnableNotifications: status === 'granted' });
      goOn(ONBOARDING_STEPS.PERSONALIZE);
    });

  const offerSettings = () => {
    const openSettings = async () => {
      const hasBeenThere = await visitAppSettings();
      await saveAnswer(async () => (hasBeenThere ? (await getNotificationPermission()).status : 'denied'));
    };
    showAlert(t('alert.disabledTitle'), t('alert.disabledMessage'), [
      { text: t('actions.cancel'), style: 'cancel', onPress: () => void saveAnswer(async () => 'denied') },
      { text: t('actions.openSettings'), onPress: () => void openSettings() },
    ]);
  };

  const askForPermission = async () => {
    const found = await getNotificationPermission();
    if (found.status === 'granted') return found.status;
    const answer = await askForNotifications(found);
    if (answer.wasAsked) return answer.status;
    offerSettings();
    return null;
  };

  return {
    loading: isSubmitting,
    saveError: errorMessage,
    handleEnableNotifications: () => saveAnswer(askForPermission),
    handleMaybeLater: () => saveAnswer(async () => 'undetermined'),
  };
}
