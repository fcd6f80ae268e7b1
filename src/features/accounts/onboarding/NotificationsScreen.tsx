import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { AUTH_ROLES, getAccountKind } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { Picture } from '#/design/components/Picture';
import { ScreenStatusBar } from '#/design/components/ScreenStatusBar';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing } from '#/design/tokens';
import { WrongAccountInStep } from '../signUp/WrongAccount';
import { OverPicture } from './OverPicture';
import { TextButton } from './TextButton';
import { useNotificationPreference } from './useNotificationPreference';

export function NotificationsScreen() {
  const kind = getAccountKind(useSession().user?.role);
  const t = useTranslation('Notifications');
  const heading = useTranslation(kind === AUTH_ROLES.FAN ? 'Notifications' : `Notifications.${kind}`);
  const { colors } = useTheme().theme;
  const { top, bottom } = useSafeAreaInsets();
  // "yndlingskunstnere" just fits into a line, on a narrow phone too: it can't grow with the phone's text.
  const titleSize = Math.min(32, useWindowDimensions().width / 12);
  const { loading, saveError, handleEnableNotifications, handleMaybeLater } = useNotificationPreference();

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScreenStatusBar barStyle="light-content" />
      <Picture source={SHIPPED_PICTURES.notifications} style={StyleSheet.absoluteFill} />
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + spacing.s7 }]}>
        <OverPicture style={[styles.foot, { paddingBottom: bottom + spacing.s4 }]}>
          <View style={styles.texts}>
            <Text variant="h1" maxFontSizeMultiplier={1} role="heading" style={{ fontSize: titleSize }}>
              {heading('title')}
            </Text>
            <Text>{heading('subtitle')}</Text>
          </View>
          {saveError !== '' && (
            <Announcement color={palette.red100} align="center">
              {saveError}
            </Announcement>
          )}
          <Button
            size="lg"
            title={t('actions.enable')}
            loading={loading}
            onPress={handleEnableNotifications}
          />
          <TextButton title={t('actions.maybeLater')} disabled={loading} onPress={handleMaybeLater} />
          <WrongAccountInStep />
        </OverPicture>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'flex-end' },
  foot: { gap: spacing.s4, paddingHorizontal: spacing.s5 },
  texts: { gap: spacing.s3, marginBottom: spacing.s3 },
});
