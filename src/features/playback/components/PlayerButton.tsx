/*
 * Wraps its children in a Pressable with a spoken label, passing on the chosen and busy states for
 * screen readers and dimming itself when pressed or disabled.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import { spacing } from '#/design/tokens';
import { chosen } from '#/platform/readAloud';

interface PlayerButtonProps {
  label: string;
  onPress: (() => void) | undefined;
  /** Without something to do it is disabled as well. */
  disabled?: boolean;
  selected?: boolean;
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** An icon that can be pressed, in the bar and in the full player. */
export function PlayerButton({
  label,
  onPress,
  disabled = onPress === undefined,
  selected,
  busy,
  style,
  children,
}: PlayerButtonProps) {
  // Later styles win: the caller's style can change the base, but the opacity for pressed and
  // disabled lies over both. The hitSlop widens the area that takes touches without changing the
  // layout.
  return (
    <Pressable
      accessibilityRole={ACCESSIBILITY_ROLE.BUTTON}
      accessibilityLabel={label}
      {...chosen(selected)}
      aria-busy={busy}
      disabled={disabled}
      hitSlop={spacing.s2}
      onPress={onPress}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed, disabled && styles.disabled]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  disabled: { opacity: 0.35 },
});
