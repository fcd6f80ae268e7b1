import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { themeColors } from '#/design/theme/themeColors';
import { palette, radius, spacing, stroke, textVariants } from '#/design/tokens';

interface NameFieldProps extends TextInputProps {
  value: string;
  placeholder: string;
  /** Stands before what is typed. */
  prefix?: string;
  isMissing: boolean;
}

/** A name in a sign-up form. It looks like the place field, which stands below it. */
export function NameField({ prefix, isMissing, ...input }: NameFieldProps) {
  const colors = themeColors[useTheme().isDark ? 'dark' : 'light'];
  const borderColor = input.value.trim() ? palette.orangeAlpha30 : colors.inputBorder;

  return (
    <View
      style={[
        styles.shell,
        { backgroundColor: colors.inputBg, borderColor: isMissing ? palette.red200 : borderColor },
      ]}
    >
      {prefix && (
        <Text variant="pSemiBold" color={colors.inputText}>
          {prefix}
        </Text>
      )}
      <TextInput
        accessibilityLabel={input.placeholder}
        placeholderTextColor={colors.placeholder}
        autoCorrect={false}
        {...input}
        style={[textVariants[input.value ? 'pSemiBold' : 'p'], styles.input, { color: colors.inputText }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  shell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    minHeight: 64,
    paddingHorizontal: spacing.s4,
    borderWidth: stroke.s2,
    borderRadius: radius.r4,
  },
  input: { flex: 1, minHeight: 60, padding: 0 },
});
