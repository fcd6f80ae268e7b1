import { Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing, stroke } from '#/design/tokens';
import { nameAndRest } from '#/platform/readAloud';
import { ProfileCount } from './ProfileCount';
import { ProfileSection } from './ProfileSection';

interface Counted {
  label: string;
  /** Undefined while it isn't known. */
  count: number | undefined;
  onPress?: () => void;
}

/** A card of numbers side by side. Those that lead somewhere can be pressed. */
export function ProfileCountRow({ counts }: { counts: readonly Counted[] }) {
  const { divider } = useTheme().theme.colors;
  return (
    <ProfileSection style={styles.row}>
      {counts.map(({ label, count, onPress }, index) => {
        const style = [styles.column, index > 0 && [styles.line, { borderLeftColor: divider }]];
        const number = <ProfileCount label={label} count={count} />;
        if (!onPress) {
          return (
            <View key={label} style={style}>
              {number}
            </View>
          );
        }
        return (
          <Pressable
            key={label}
            accessibilityRole="button"
            {...nameAndRest(label, count?.toString())}
            onPress={onPress}
            style={style}
          >
            {number}
          </Pressable>
        );
      })}
    </ProfileSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: spacing.s2_5, paddingHorizontal: 0 },
  column: { flex: 1 },
  line: { borderLeftWidth: stroke.s2 },
});
