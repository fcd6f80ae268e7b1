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
  const { raised } = useTheme().theme.colors;
  return <View style={[styles.card, { backgroundColor: raised }, style]}>{children}</View>;
}

const styles = StyleSheet.create({ card: { borderRadius: radius.r6, padding: spacing.s4 } });
