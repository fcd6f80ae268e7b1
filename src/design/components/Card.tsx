/*
 * Draws a bordered, rounded surface in the theme's colours, with a choice of shadow and padding.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { radius, shadows, spacing, stroke } from '../tokens';

interface CardProps extends ViewProps {
  shadow?: keyof typeof shadows;
  padded?: boolean;
}

/**
 * `style` is taken out of `rest` and put last in the list, so the caller's values win over
 * padding, shadow and theme.
 */
export function Card({ shadow = 'md', padded = true, style, ...rest }: CardProps) {
  const { colors } = useTheme().theme;
  return (
    <View
      {...rest}
      style={[
        styles.card,
        { backgroundColor: colors.surface, borderColor: colors.borderLight },
        padded && styles.padded,
        shadows[shadow],
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.r6, borderWidth: stroke.s2 },
  padded: { padding: spacing.s4 },
});
