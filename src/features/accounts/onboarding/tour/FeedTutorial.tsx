import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getBottomTabBarHeight } from '#/core/navigation/bottomNav';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import { useDialogFocus } from '#/platform/dialogFocus';
import { TextButton } from '../TextButton';
import type { FeedTutorialStep } from './tutorialSteps';

interface FeedTutorialProps {
  step: FeedTutorialStep;
  isLastStep: boolean;
  onExit: () => void;
  onNext: () => void;
}

/** One card of the tour, over the tab that it tells of. */
export function FeedTutorial({ step, isLastStep, onExit, onNext }: FeedTutorialProps) {
  const actions = useTranslation('Feed.tutorial.actions');
  const t = useTranslation(step.texts);
  const { colors } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  const focus = useDialogFocus();
  const note = t.withFallback('note', '');

  return (
    <View ref={focus} tabIndex={-1} role="dialog" aria-modal aria-label={t('title')} style={styles.layer}>
      <View
        style={[
          styles.card,
          { backgroundColor: colors.surfaceSecondary, bottom: getBottomTabBarHeight(bottom) + spacing.s5 },
        ]}
      >
        <View accessibilityLiveRegion="polite" style={styles.texts}>
          <Text variant="h5" align="center" role="heading">
            {t('title')}
          </Text>
          <Text variant="p2SemiBold" align="center" style={styles.body}>
            {t('body')}
          </Text>
          {note !== '' && (
            <Text variant="link" color={colors.textSecondary} align="center">
              {note}
            </Text>
          )}
        </View>
        <Button
          size="sm"
          title={actions(isLastStep ? 'gotIt' : 'next')}
          onPress={onNext}
          style={styles.next}
        />
        <TextButton title={actions('exit')} variant="p2SemiBold" onPress={onExit} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 10, backgroundColor: palette.blackAlpha10 },
  card: {
    position: 'absolute',
    alignSelf: 'center',
    maxWidth: 304,
    marginHorizontal: spacing.s6,
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s5,
    paddingBottom: spacing.s3,
    borderRadius: radius.r4,
  },
  texts: { gap: spacing.s2 },
  // The variant's own is for one line.
  body: { lineHeight: 18 },
  next: { minWidth: 120, minHeight: 32 },
});
