/*
 * Draws a bordered box with a text input and, if given, a unit behind it. The box carries the
 * colours, the focus ring and the caller's style, while the remaining props go to the input, so
 * value and change handlers work as on a plain TextInput. It keeps no state and checks no input:
 * the number pad is a keyboard setting, and pasted text can still contain anything.
 */
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { ringAroundField } from '#/platform/focusRing';
import { useTheme } from '../theme/ThemeProvider';
import { radius, spacing, stroke, textVariants } from '../tokens';
import { Text } from './Text';

/**
 * TextInput's own style is left out because style here belongs to the box around it, which takes
 * the styles of a View.
 */
interface AmountFieldProps extends Omit<TextInputProps, 'style'> {
  /** Also what a screen reader calls the field. */
  placeholder: string;
  /** Stands at the right end, such as "dkk". */
  unit?: string;
  /**
   * Applied last on the box, so it wins over the default size, the colours and the faded look of a
   * locked field.
   */
  style?: StyleProp<ViewStyle>;
}

/** A number that is typed. The caller cleans what comes with `getNumericValue`. */
export function AmountField({ placeholder, unit, style, ...rest }: AmountFieldProps) {
  const { colors } = useTheme().theme;
  // The order of the props matters. What stands before the spread of rest is a default that a
  // caller can replace, such as the keyboard or the screen reader label; the input's style stands
  // after it and can't be replaced. The field looks locked when editable is exactly false, so
  // leaving the prop out keeps it normal.
  return (
    <View
      {...ringAroundField}
      style={[
        styles.box,
        { backgroundColor: colors.inputBackground, borderColor: colors.outline },
        rest.editable === false && styles.locked,
        style,
      ]}
    >
      <TextInput
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.placeholder}
        keyboardType="decimal-pad"
        {...rest}
        style={[textVariants.p, styles.field, { color: colors.textPrimary }]}
      />
      {unit && (
        <Text color={colors.textSecondary} style={styles.unit}>
          {unit}
        </Text>
      )}
    </View>
  );
}

/**
 * minHeight instead of a fixed height lets the box grow with large text. In the field, flex with a
 * minWidth of 0 lets a long number shrink into the space that the unit leaves, stretching makes
 * the full height of the row tappable, and padding 0 removes the input's own padding, since the
 * box has its own. The unit takes no touches.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 56,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.r4,
    borderWidth: stroke.s2,
  },
  locked: { opacity: 0.6 },
  field: { flex: 1, minWidth: 0, alignSelf: 'stretch', padding: 0 },
  unit: { pointerEvents: 'none' },
});
