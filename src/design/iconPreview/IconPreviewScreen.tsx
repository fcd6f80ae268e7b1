/*
 * Shows a scrolling page with a title, the number of icons and one labelled tile for each entry of
 * `PREVIEW_ICONS`. An entry's own props are spread after the common ones, so it can replace any of
 * them for its icon alone. The label is also the React key, so two entries must not share one.
 * Colours come straight from the palette, which keeps the page dark in either theme.
 */
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '../components/Text';
import type { IconProps } from '../icons/iconProps';
import { fontFamily, fontSize, palette, radius, spacing } from '../tokens';
import { PREVIEW_ICONS } from './previewIcons';

/** Every icon gets all of these and reads those that its drawing has. */
const COMMON_PROPS: IconProps = {
  width: 32,
  height: 32,
  color: palette.white100,
  fill: palette.white100,
  iconColor: palette.white100,
  borderColor: palette.orange500,
  backgroundColor: palette.black700,
  circleColor: palette.orange500,
  dotColor: palette.white100,
};

/** For those who build the app: all its icons side by side. */
export function IconPreviewScreen() {
  // The insets go into the scrolled content's padding, not the page's, so tiles can pass under the
  // system bars while the first and last can still be scrolled clear of them.
  const { top, bottom } = useSafeAreaInsets();

  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{
          paddingHorizontal: spacing.s4,
          paddingTop: top + spacing.s6,
          paddingBottom: bottom + spacing.s6,
        }}
      >
        <View style={styles.header}>
          <Text color={palette.white100} style={styles.title}>
            Icons
          </Text>
          <Text color={palette.black900} align="center" style={styles.count}>
            {PREVIEW_ICONS.length}
          </Text>
        </View>
        <View style={styles.grid}>
          {PREVIEW_ICONS.map(({ label, Icon, props }) => (
            <View key={label} style={styles.tile}>
              <View style={styles.icon}>
                <Icon {...COMMON_PROPS} {...props} />
              </View>
              <Text color={palette.black100} align="center" numberOfLines={2} style={styles.label}>
                {label}
              </Text>
            </View>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Three tiles take 95.4% of a row, which leaves 4.6% for two gaps: about 16.5 units in a row 360
 * wide. A wider gap or tile would push the third onto the next row. The tile has only a minimum
 * height, so a label of two lines can make it grow, while the icon's box stays at 76.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.black900 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.s4,
  },
  title: { fontFamily: fontFamily.semiBold, fontSize: fontSize.xxxl, lineHeight: 30, letterSpacing: 0 },
  count: {
    minWidth: 36,
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s0,
    overflow: 'hidden',
    borderRadius: radius.r4,
    backgroundColor: palette.orange500,
    fontFamily: fontFamily.semiBold,
    fontSize: fontSize.md,
    letterSpacing: 0,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2 },
  tile: {
    // Three to a row, with the gaps between them.
    width: '31.8%',
    minHeight: 124,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s3,
    borderRadius: radius.r4,
    backgroundColor: palette.black800,
  },
  icon: { width: '100%', height: 76, alignItems: 'center', justifyContent: 'center' },
  label: {
    width: '100%',
    fontFamily: fontFamily.medium,
    fontSize: fontSize.xs,
    lineHeight: 15,
    letterSpacing: 0,
  },
});
