/*
 * Draws a switch as a pressable track with a thumb on it. It keeps no state: a press hands the
 * opposite of `value` to `onValueChange`, and the colour of the track and the place of the thumb
 * both come from `value`. A caller that turns the change down just leaves `value` as it is.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { palette, radius, spacing, stroke } from '../tokens';

interface SettingsToggleProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  accessibilityLabel: string;
  disabled?: boolean;
  /**
   * Of the track while the switch is on.
   */
  activeColor?: string;
}

/** The thumb moves when the caller passes the new value. */
export function SettingsToggle({
  value,
  onValueChange,
  accessibilityLabel,
  disabled = false,
  activeColor = palette.black400,
}: SettingsToggleProps) {
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={value}
      disabled={disabled}
      hitSlop={spacing.s2}
      onPress={() => onValueChange(!value)}
      style={[
        styles.track,
        { backgroundColor: value ? activeColor : colors.faint },
        disabled && styles.disabled,
      ]}
    >
      <View style={[styles.thumb, value && styles.thumbOn]} />
    </Pressable>
  );
}

/**
 * The numbers depend on each other. The thumb of 26 has 2 above and below it in a track of 30;
 * off, it spans 2 to 28 of the width of 51, and on, 21 to 47.
 */
const styles = StyleSheet.create({
  track: { width: 51, height: 30, justifyContent: 'center', borderRadius: radius.full },
  disabled: { opacity: 0.5 },
  thumb: {
    position: 'absolute',
    top: 2,
    left: 2,
    width: 26,
    height: 26,
    borderRadius: radius.full,
    backgroundColor: palette.white100,
    // On a white card there is little else to see of a switch that is off.
    borderWidth: stroke.s2,
    borderColor: palette.blackAlpha10,
  },
  thumbOn: { left: 21 },
});
