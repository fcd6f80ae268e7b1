import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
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
  const t = useTranslation('EditProfile');
  const { colors } = useTheme().theme;
  const borderColor = input.value.trim() ? palette.orangeAlpha30 : colors.line;

  return (
    <View>
      <TextInput
        // Its placeholder is an example, not a name.
        accessibilityLabel={isUsername ? t('username') : input.placeholder}
        aria-invalid={isMissing}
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
        <View style={styles.sign}>
          <Text variant="pSemiBold" maxFontSizeMultiplier={1.2}>
            @
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 64,
    paddingVertical: 0,
    paddingHorizontal: spacing.s4,
    borderWidth: stroke.s2,
    borderRadius: radius.r4,
  },
  afterSign: { paddingLeft: 36 },
  sign: {
    position: 'absolute',
    left: spacing.s4,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
