/*
 * Draws a label above a box that looks like a text field but is a button. It keeps no state: the
 * caller passes the chosen text and whether the choices are open, and changes them after
 * `onPress`.
 */
import type { ReactNode, Ref } from 'react';
import { Keyboard, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { nameAndRest } from '#/platform/readAloud';
import { useFieldLook } from '../fieldLook';
import { useTheme } from '../theme/ThemeProvider';
import { FIELD_HEIGHT, palette, spacing, stroke } from '../tokens';
import { Text } from './Text';

interface ChoiceFieldProps {
  /**
   * Reaches the pressable box, not the column with the label.
   */
  ref?: Ref<View>;
  label: string;
  /** What has been chosen. */
  text: string | null | undefined;
  /**
   * Stands there in its own colour while `text` is null, undefined or empty.
   */
  placeholder: string;
  icon?: ReactNode;
  isExpanded?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Looks like a field, and opens something to choose from. */
export function ChoiceField({
  ref,
  label,
  text,
  placeholder,
  icon,
  isExpanded,
  onPress,
  style,
}: ChoiceFieldProps) {
  const { colors } = useTheme().theme;
  // Comes after `styles.field` in the style list, so what it sets replaces the transparent border
  // and other defaults there.
  const look = useFieldLook();
  return (
    <View style={[styles.column, style]}>
      <Text variant="p2" color={colors.textSecondary}>
        {label}
      </Text>
      <Pressable
        ref={ref}
        collapsable={false}
        accessibilityRole="button"
        {...nameAndRest(label, text)}
        aria-expanded={isExpanded}
        onPress={() => {
          // A text field edited just before may still have the keyboard up. It is sent away first,
          // so that it doesn't cover what `onPress` opens.
          Keyboard.dismiss();
          onPress();
        }}
        style={[styles.field, look]}
      >
        <Text numberOfLines={2} color={text ? colors.textPrimary : colors.placeholder} style={styles.text}>
          {text || placeholder}
        </Text>
        {icon}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: spacing.s1 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: FIELD_HEIGHT,
    // Its text begins where that of an `Input` does.
    borderWidth: stroke.s2,
    borderColor: palette.transparent,
    paddingVertical: spacing.s3,
    paddingHorizontal: spacing.s4,
  },
  text: { flex: 1 },
});
