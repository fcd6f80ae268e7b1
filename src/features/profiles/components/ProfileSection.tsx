import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';

interface ProfileSectionProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card of the pages about oneself. */
export function ProfileSection({ style, children }: ProfileSectionProps) {
  const { theme, isDark } = useTheme();
  const { backgroundSecondary, surface } = theme.colors;
  return (
    <View style={[styles.card, { backgroundColor: isDark ? backgroundSecondary : surface }, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ card: { borderRadius: radius.r6, padding: spacing.s4 } });
