import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing, stroke } from '#/design/tokens';

/** Below a comment: the way to its replies, or away from them. */
export function RepliesToggle({ text, onPress }: { text: string; onPress: () => void }) {
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text}
      hitSlop={spacing.s2}
      onPress={onPress}
      style={styles.toggle}
    >
      <View style={[styles.line, { backgroundColor: colors.border }]} />
      <Text variant="infoText" color={colors.textTertiary}>
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    marginLeft: spacing.s8,
    paddingTop: spacing.s0,
    paddingBottom: spacing.s2,
  },
  line: { width: 24, height: stroke.s2 },
});
