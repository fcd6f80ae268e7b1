import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { TextButton } from '../TextButton';

interface FollowArtistFooterProps {
  onContinue: () => void;
  onSkip: () => void;
}

/** Floats over the end of the list, which fades away under it and can be touched beside the buttons. */
export function FollowArtistFooter({ onContinue, onSkip }: FollowArtistFooterProps) {
  const t = useTranslation('FollowArtist');
  const { background, backgroundClear } = useTheme().theme.colors;
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.footer, { paddingBottom: bottom + spacing.s4 }]}>
      <LinearGradient
        colors={[backgroundClear, background, background]}
        locations={[0, 0.45, 1]}
        style={styles.shade}
      />
      <Button
        size="lg"
        title={t('actions.continue')}
        accessibilityLabel={t('accessibility.primaryAction')}
        onPress={onContinue}
      />
      <TextButton
        title={t('actions.maybeLater')}
        accessibilityLabel={t('accessibility.secondaryAction')}
        onPress={onSkip}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: spacing.s3,
    paddingHorizontal: spacing.s5,
    pointerEvents: 'box-none',
  },
  shade: { position: 'absolute', top: -140, left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
});
