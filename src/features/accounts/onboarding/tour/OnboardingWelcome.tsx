import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { getBottomTabBarHeight } from '#/core/navigation/bottomNav';
import { isBrandUser } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { FixedAppearance } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import { useDialogFocus } from '#/platform/dialogFocus';
import { useWindowSize } from '#/platform/windowSize';
import { OverPicture } from '../OverPicture';
import { TextButton } from '../TextButton';

interface OnboardingWelcomeProps {
  onStartTour: () => void;
  onSkip: () => void;
}

/** Greets who has just arrived, in the same light colours for everybody. */
export function OnboardingWelcome({ onStartTour, onSkip }: OnboardingWelcomeProps) {
  const t = useTranslation(isBrandUser(useSession().user?.role) ? 'Welcome.brand' : 'Welcome');
  const { height } = useWindowSize();
  const { top, bottom } = useSafeAreaInsets();
  const focus = useDialogFocus();

  return (
    <View
      style={[
        styles.layer,
        { paddingTop: top + spacing.s4, paddingBottom: getBottomTabBarHeight(bottom) + 30 },
      ]}
    >
      <View
        ref={focus}
        tabIndex={-1}
        role="dialog"
        aria-modal
        aria-label={t('title')}
        style={[styles.card, { height: Math.max(0.82 * height, 520) }]}
      >
        <Picture source={SHIPPED_PICTURES.welcome} style={StyleSheet.absoluteFill} />
        <FixedAppearance isDark={false}>
          <ScrollView contentContainerStyle={styles.content}>
            <OverPicture style={styles.texts}>
              <Text variant="h1" align="center" role="heading" style={styles.title}>
                {t('title')}
              </Text>
              <Text maxFontSizeMultiplier={1.5} align="center" style={styles.subtitle}>
                {t('subtitle')}
              </Text>
              <Button size="lg" title={t('actions.startTour')} onPress={onStartTour} style={styles.start} />
              <TextButton title={t('actions.skip')} onPress={onSkip} />
            </OverPicture>
          </ScrollView>
        </FixedAppearance>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 10,
    justifyContent: 'flex-end',
    paddingHorizontal: spacing.s6,
    backgroundColor: palette.blackAlpha24,
  },
  // Lower where the screen has less room.
  card: { flexShrink: 1, borderRadius: radius.r4, overflow: 'hidden' },
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: spacing.s8 },
  texts: { alignItems: 'center', paddingHorizontal: spacing.s5, paddingBottom: spacing.s5 },
  title: { fontSize: 32, lineHeight: 36 },
  subtitle: { maxWidth: 292, marginTop: spacing.s3, marginBottom: spacing.s6, lineHeight: 20 },
  start: { alignSelf: 'stretch', minHeight: 52, marginBottom: spacing.s3 },
});
