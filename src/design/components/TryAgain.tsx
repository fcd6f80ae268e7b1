/*
 * Shows a message, if there is one, above a small outlined button that calls `retry`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useTheme } from '../theme/ThemeProvider';
import { spacing } from '../tokens';
import { Announcement } from './Announcement';
import { Button } from './Button';

interface TryAgainProps {
  /** What couldn't be had. */
  text: string | undefined;
  /**
   * When absent, the button takes the translated `retry` text; an empty string is kept, as `??`
   * replaces only null and undefined.
   */
  retryText?: string;
  /**
   * Its result is dropped, so a promise given back here has to handle its own rejection.
   */
  retry: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** In place of what couldn't be loaded. */
export function TryAgain({ text, retryText, retry, style }: TryAgainProps) {
  const t = useTranslation('Feed.loadError');
  const { textSecondary } = useTheme().theme.colors;
  return (
    <View style={[styles.box, style]}>
      {text && (
        <Announcement align="center" color={textSecondary}>
          {text}
        </Announcement>
      )}
      <Button title={retryText ?? t('retry')} variant="outline" size="sm" onPress={() => void retry()} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', gap: spacing.s4 },
});
