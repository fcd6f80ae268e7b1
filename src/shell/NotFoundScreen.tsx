/*
 * Draws a themed screen that holds only a header with the translated title and a back button. It
 * leaves through navigateBackOrReplace and not router.back, since a page opened straight from its
 * address has no screen before it.
 */
import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { useTheme } from '#/design/theme/ThemeProvider';

/** For an address that leads nowhere. */
export function NotFoundScreen() {
  const router = useRouter();
  const t = useTranslation('Common');
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScreenHeader title={t('pageNotFound')} onBack={() => navigateBackOrReplace(router)} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
