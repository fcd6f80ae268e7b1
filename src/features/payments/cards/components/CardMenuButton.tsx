import { Pressable, StyleSheet } from 'react-native';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { palette, radius, spacing } from '#/design/tokens';

/** The round button in the corner of a saved card. */
export function CardMenuButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={spacing.s3}
      onPress={onPress}
      style={styles.button}
    >
      <ThreeDotsIcon width={16} height={16} color={palette.white100} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: palette.blackAlpha50,
  },
});
