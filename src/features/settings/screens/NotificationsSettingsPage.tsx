import { useTranslation } from '#/core/texts/I18nProvider';
import { SettingsSubPageLayout } from '#/design/components/SettingsSubPageLayout';
import { SwitchRow } from '../components/SettingsRow';
import { usePushSwitch } from '../notifications/usePushSwitch';

export function NotificationsSettingsPage() {
  const t = useTranslation('SettingsNotifications');
  const { isOn, toggle } = usePushSwitch();
  return (
    <SettingsSubPageLayout title={t('title')}>
      <SwitchRow isLast label={t('pushNotifications')} value={isOn} onValueChange={toggle} />
    </SettingsSubPageLayout>
  );
}
