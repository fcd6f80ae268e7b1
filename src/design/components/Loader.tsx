/*
 * Draws a centred spinner with a translated name for screen readers, either at its own size or
 * filling its parent.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useTheme } from '../theme/ThemeProvider';
import { palette } from '../tokens';

interface LoaderProps {
  color?: string;
  size?: 'small' | 'large';
  /** Fills the parent with a background: the placeholder of a screen that is loading. */
  fullScreen?: boolean;
  /**
   * Used only with `fullScreen`, and then in place of the theme's background. Without `fullScreen`
   * it has no effect.
   */
  backgroundColor?: string;
  /**
   * Applied last, so it can override the centring as well as the `flex` and background of a full
   * screen.
   */
  style?: StyleProp<ViewStyle>;
}

export function Loader({
  color = palette.orange500,
  size = 'large',
  fullScreen = false,
  backgroundColor,
  style,
}: LoaderProps) {
  const { theme } = useTheme();
  const t = useTranslation('Common');
  return (
    <View
      style={[
        styles.box,
        fullScreen && { flex: 1, backgroundColor: backgroundColor ?? theme.colors.background },
        style,
      ]}
    >
      <ActivityIndicator
        accessible
        role="progressbar"
        accessibilityLabel={t('loading')}
        size={size}
        color={color}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
