/*
 * Draws a text field with an optional label above it and an optional error below. The value and
 * the handlers aren't kept here: they pass through to React Native's field with the rest of the
 * props. An error shows in three places at once: as a border, as the field's invalid state and as
 * an announced text.
 */
import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useFieldLook } from '../fieldLook';
import { useTheme } from '../theme/ThemeProvider';
import { FIELD_HEIGHT, palette, spacing, stroke, type TextVariant, textVariants } from '../tokens';
import { Announcement } from './Announcement';
import { Text } from './Text';

interface InputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  label?: string;
  labelVariant?: TextVariant;
  labelColor?: string;
  inputVariant?: TextVariant;
  inputColor?: string;
  /** Shown below the field, which gets a red border. */
  error?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * It comes after the theme's look and `inputColor`, so it can override both, but before the
   * error's border, which therefore wins.
   */
  style?: StyleProp<TextStyle>;
}

/**
 * `rest` is spread after the label, the invalid state and the placeholder's colour, so a caller
 * can replace these. An empty `label` or `error` counts as none.
 */
export function Input({
  label,
  labelVariant = 'p2',
  labelColor,
  inputVariant = 'p',
  inputColor,
  error,
  containerStyle,
  style,
  ...rest
}: InputProps) {
  const { colors } = useTheme().theme;
  const look = useFieldLook();
  return (
    <View style={[styles.column, containerStyle]}>
      {label ? (
        <Text variant={labelVariant} color={labelColor ?? colors.textSecondary}>
          {label}
        </Text>
      ) : null}
      <TextInput
        accessibilityLabel={label}
        aria-invalid={Boolean(error)}
        placeholderTextColor={colors.placeholder}
        {...rest}
        style={[
          textVariants[inputVariant],
          styles.field,
          look,
          { color: inputColor ?? colors.textPrimary },
          style,
          error ? { borderWidth: stroke.s2, borderColor: colors.error } : null,
        ]}
      />
      {error ? (
        <Announcement variant="infoText" color={colors.error}>
          {error}
        </Announcement>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: spacing.s1 },
  field: {
    minHeight: FIELD_HEIGHT,
    // There from the start, so that an error's border doesn't move the text.
    borderWidth: stroke.s2,
    borderColor: palette.transparent,
    paddingVertical: spacing.s3,
    paddingHorizontal: spacing.s4,
  },
});
