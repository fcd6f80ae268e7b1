import { StyleSheet, View } from 'react-native';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';

/** Empty cards, where the first ones are on their way. */
export function FeedLoadingState() {
  return (
    <View accessibilityRole="progressbar" accessibilityLabel="Loading feed" style={styles.list}>
      <SkeletonCard />
      <SkeletonCard />
      <SkeletonCard />
    </View>
  );
}

function SkeletonCard() {
  const { colors } = useTheme().theme;
  const filled = { backgroundColor: colors.surfaceDisabled };
  return (
    <View style={[styles.card, { borderColor: colors.borderLight }]}>
      <View style={styles.header}>
        <View style={[styles.avatar, filled]} />
        <View style={styles.names}>
          <View style={[styles.name, filled]} />
          <View style={[styles.time, filled]} />
        </View>
      </View>
      <View style={[styles.media, filled]} />
      <View style={[styles.caption, filled]} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, gap: spacing.s4, padding: spacing.s4, paddingBottom: 0, overflow: 'hidden' },
  card: { borderWidth: stroke.s2, borderRadius: radius.r5, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, padding: spacing.s4 },
  avatar: { width: 44, height: 44, borderRadius: radius.full },
  names: { flex: 1, gap: spacing.s2 },
  name: { width: '45%', height: 12, borderRadius: radius.full },
  time: { width: '30%', height: 8, borderRadius: radius.full },
  media: { height: 220 },
  caption: { height: 12, margin: spacing.s4, borderRadius: radius.full },
});
