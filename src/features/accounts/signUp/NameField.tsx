import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing, stroke, textVariants } from '#/design/tokens';

interface NameFieldProps extends TextInputProps {
  value: string;
  placeholder: string;
  isMissing: boolean;
  /** A username has an "@" before it. */
  isUsername?: boolean;
}

/** A name in a sign-up form. It looks like the place field, which stands below it. */
export function NameField({ isMissing, isUsername = false, ...input }: NameFieldProps) {
  const { colors } = useTheme().theme;
  const borderColor = input.value.trim() ? palette.orangeAlpha30 : colors.line;

  return (
    <View>
      <TextInput
        accessibilityLabel={input.placeholder}
        placeholderTextColor={colors.textTertiary}
        autoCapitalize={isUsername ? 'none' : 'sentences'}
        autoCorrect={false}
        {...input}
        style={[
          textVariants[input.value ? 'pSemiBold' : 'p'],
          styles.field,
          isUsername && styles.afterSign,
          {
            color: colors.textPrimary,
            backgroundColor: colors.pill,
            borderColor: isMissing ? palette.red200 : borderColor,
          },
        ]}
      />
      {isUsername && (
        <Text variant="pSemiBold" color={colors.textPrimary} style={styles.sign}>
          @
        </Text>
      )}
    </View>
  );
}

const HEIGHT = 64;

const styles = StyleSheet.create({
  field: {
    height: HEIGHT,
    paddingVertical: 0,
    paddingHorizontal: spacing.s4,
    borderWidth: stroke.s2,
    borderRadius: radius.r4,
  },
  afterSign: { paddingLeft: 36 },
  sign: {
    position: 'absolute',
    left: spacing.s4,
    top: (HEIGHT - textVariants.pSemiBold.lineHeight) / 2,
    pointerEvents: 'none',
  },
});
