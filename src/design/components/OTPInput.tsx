import { useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { latinDigits } from '#/core/texts/latinDigits';
import { openField } from '../openField';
import { useTheme } from '../theme/ThemeProvider';
import { palette, radius, spacing, stroke } from '../tokens';
import { Text } from './Text';

interface OTPInputProps {
  /** What a screen reader calls the field. */
  accessibilityLabel: string;
  length?: number;
  /** The digits entered so far. */
  value: string;
  onChange: (digits: string) => void;
  /** Called once for each code that was completed, not again while it stays. */
  onComplete?: (code: string) => void;
  error?: boolean;
  autoFocus?: boolean;
}

/** One box a digit, over a single text field that nobody sees: typing, deleting and pasting all go through it. */
export function OTPInput({
  accessibilityLabel,
  length = 4,
  value,
  onChange,
  onComplete,
  error = false,
  autoFocus = true,
}: OTPInputProps) {
  const { colors } = useTheme().theme;
  const field = useRef<TextInput>(null);
  useCompletion(value, length, onComplete);

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => openField(field.current)} style={styles.row}>
      {Array.from({ length }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place.
          key={index}
          aria-hidden
          style={[
            styles.box,
            { backgroundColor: colors.control, borderColor: colors.controlBorder },
            index === value.length && styles.nextBox,
            error && styles.wrongBox,
          ]}
        >
          <Text variant="h4" align="center">
            {value[index]}
          </Text>
        </View>
      ))}
      <View style={styles.overlay}>
        <TextInput
          ref={field}
          accessibilityLabel={accessibilityLabel}
          aria-invalid={error}
          value={value}
          onChangeText={(text) => onChange(latinDigits(text).replace(/\D/g, '').slice(0, length))}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          autoFocus={autoFocus}
          caretHidden
          style={styles.field}
        />
      </View>
    </Pressable>
  );
}

function useCompletion(value: string, length: number, onComplete: ((code: string) => void) | undefined) {
  const reported = useRef<string | null>(null);
  const report = useEffectEvent((code: string) => onComplete?.(code));

  useEffect(() => {
    const code = value.length === length ? value : null;
    if (code === reported.current) return;
    reported.current = code;
    if (code !== null) report(code);
  }, [value, length]);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignSelf: 'center', gap: spacing.s3 },
  box: {
    width: 45,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.r2,
    borderWidth: stroke.s3,
  },
  nextBox: { borderColor: palette.orange500 },
  wrongBox: { borderColor: palette.red100 },
  overlay: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  // Not see-through as a whole, or a browser's focus ring would be as well.
  field: {
    flex: 1,
    padding: 0,
    borderRadius: radius.r2,
    backgroundColor: palette.transparent,
    color: palette.transparent,
  },
});
