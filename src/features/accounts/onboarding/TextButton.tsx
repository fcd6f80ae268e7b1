import { Pressable, StyleSheet } from 'react-native';
import { Text, type TextProps } from '#/design/components/Text';
import { useRepeatedPressGuard } from '#/design/repeatedPress';
import { spacing } from '#/design/tokens';

interface TextButtonProps extends Pick<TextProps, 'variant' | 'color'> {
  title: string;
  accessibilityLabel?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The quiet way on, under the button that most people take. */
export function TextButton({
  title,
  accessibilityLabel = title,
  disabled = false,
  onPress,
  variant = 'pSemiBold',
  color,
}: TextButtonProps) {
  const acceptPress = useRepeatedPressGuard();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      hitSlop={spacing.s2}
      onPress={() => acceptPress() && onPress()}
      style={({ pressed }) => [styles.button, { opacity: disabled ? 0.5 : pressed ? 0.7 : 1 }]}
    >
      <Text variant={variant} color={color} align="center">
        {title}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', justifyContent: 'center', minHeight: 32, paddingHorizontal: spacing.s3 },
});
