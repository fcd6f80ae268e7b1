import { Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { palette, radius, spacing } from '#/design/tokens';

interface EditButtonProps {
  /** Leaves more room for a long name. */
  isSmall?: boolean;
  onPress: () => void;
}

/** Stands beside one's own name. */
export function EditButton({ isSmall = false, onPress }: EditButtonProps) {
  const t = useTranslation('Profile');
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.pill, !isSmall && styles.wide, pressed && styles.pressed]}
    >
      <Text variant={isSmall ? 'p2SemiBold' : 'button'} maxFontSizeMultiplier={1.2} color={palette.black800}>
        {t('actions.edit')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.s4,
    borderRadius: radius.full,
    backgroundColor: palette.white400,
  },
  wide: { minWidth: 104 },
  pressed: { opacity: 0.8 },
});
