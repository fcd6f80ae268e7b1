/*
 * Draws a pressable icon with a formatted number beside it, coloured and filled when isOn is true.
 * It keeps no state: count and isOn come from the parent, and a press shows only once they change.
 */
import { Pressable, StyleSheet } from 'react-native';
import { formatCount } from '#/core/texts/formatCount';
import { Text } from '#/design/components/Text';
import type { IconComponent } from '#/design/icons/iconProps';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { chosen } from '#/platform/readAloud';

interface ReactionCountProps {
  Icon: IconComponent;
  /** What is counted. */
  label: string;
  count: number;
  /** Left out where a press turns nothing on and off. */
  isOn?: boolean;
  size?: number;
  onPress: () => void;
}

/** Claps or comments: an icon with their number. */
export function ReactionCount({ Icon, label, count, isOn, size = 16, onPress }: ReactionCountProps) {
  const { colors } = useTheme().theme;
  // Undefined and false look alike here; chosen gets the value as it came.
  const color = isOn ? colors.primary : colors.textSecondary;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${formatCount(count)} ${label}`}
      {...chosen(isOn)}
      hitSlop={spacing.s2}
      onPress={onPress}
      style={styles.reaction}
    >
      <Icon width={size} height={size} color={color} fill={isOn ? color : 'none'} />
      <Text variant="p2" color={color}>
        {formatCount(count)}
      </Text>
    </Pressable>
  );
}

/**
 * The minimum width keeps a neighbour in place when a short number gains a digit.
 */
const styles = StyleSheet.create({
  reaction: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1, minWidth: 36 },
});
