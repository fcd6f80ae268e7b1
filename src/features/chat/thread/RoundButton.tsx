/*
 * Draws a round, outlined button in the theme's colours around whatever content it is given, and
 * fades it a little while it is pressed.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, stroke } from '#/design/tokens';

interface RoundButtonProps {
  /**
   * Read out by screen readers and not drawn, so an icon alone will do as the content.
   */
  label: string;
  onPress: () => void;
  children: ReactNode;
}

export function RoundButton({ label, onPress, children }: RoundButtonProps) {
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: colors.control, borderColor: colors.outline },
        pressed && styles.pressed,
      ]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    borderWidth: stroke.s2,
  },
  pressed: { opacity: 0.7 },
});
