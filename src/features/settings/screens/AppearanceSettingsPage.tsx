import { useTranslation } from '#/core/texts/I18nProvider';
import { SettingsSubPageLayout } from '#/design/components/SettingsSubPageLayout';
import { useTheme } from '#/design/theme/ThemeProvider';
import { useVideoSettingsStore } from '#/features/playback/videos/videoSettingsStore';
import { SwitchRow } from '../components/SettingsRow';

/** How the app looks, and when videos start by themselves. */
export function AppearanceSettingsPage() {
  const t = useTranslation('SettingsAppearance');
  const { isDark, setDarkMode } = useTheme();
  const videos = useVideoSettingsStore();
  return (
    <SettingsSubPageLayout title={t('title')}>
      <SwitchRow label={t('darkMode')} value={isDark} onValueChange={setDarkMode} />
      <SwitchRow
        label={t('videoAutoplay')}
        value={videos.autoplayEnabled}
        onValueChange={videos.setAutoplayEnabled}
      />
      <SwitchRow
        label={t('autoplayWifiOnly')}
        value={videos.autoplayOnlyOnWifi}
        onValueChange={videos.setAutoplayOnlyOnWifi}
        disabled={!videos.autoplayEnabled}
      />
      <SwitchRow
        isLast
        label={t('dataSaver')}
        value={videos.dataSaverMode}
        onValueChange={videos.setDataSaverMode}
      />
    </SettingsSubPageLayout>
  );
}
