import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette, radius, spacing } from '../tokens';

interface PageDotsProps {
  count: number;
  /** The page on show, from 0. */
  page: number;
  /** Where they stand over the pages. */
  style?: StyleProp<ViewStyle>;
}

/** How many pictures there are to page through, and which one is on show. */
export function PageDots({ count, page, style }: PageDotsProps) {
  return (
    <View aria-hidden style={[styles.dots, style]}>
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot has nothing but its place.
        <View key={index} style={index === page ? styles.activeDot : styles.dot} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s1,
    borderRadius: radius.r5,
    backgroundColor: palette.blackAlpha30,
    pointerEvents: 'none',
  },
  dot: { width: 6, height: 6, borderRadius: radius.full, backgroundColor: palette.whiteAlpha50 },
  activeDot: { width: 8, height: 8, borderRadius: radius.full, backgroundColor: palette.white100 },
});
