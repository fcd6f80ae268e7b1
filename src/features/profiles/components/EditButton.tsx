import { Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { PRESSED_OPACITY, palette, radius, spacing } from '#/design/tokens';

/** Stands beside one's own name, and leaves it room. */
export function EditButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation('Profile');
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.pill, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <Text variant="p2SemiBold" maxFontSizeMultiplier={1.2} color={palette.black800}>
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
});
