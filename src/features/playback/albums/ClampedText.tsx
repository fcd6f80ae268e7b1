import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, spacing } from '#/design/tokens';

interface ClampedTextProps {
  text: string;
  maxLines: number;
  moreLabel: string;
  onMore: () => void;
}

/** The first lines of a text. Where there are more, not counting empty ones, a way to the whole of it. */
export function ClampedText({ text, maxLines, moreLabel, onMore }: ClampedTextProps) {
  const { colors } = useTheme().theme;
  const [heights, setHeights] = useState({ clamped: 0, whole: 0 });
  const measure =
    (what: 'clamped' | 'whole') =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setHeights((known) => ({ ...known, [what]: layout.height }));
  const isLong = heights.whole > heights.clamped + 1;
  const isShort = heights.clamped > 0 && heights.whole > 0 && !isLong;
  const withoutEmptyLines = text.replace(/\n\s*\n/g, '\n');

  return (
    <View style={styles.box}>
      <View>
        <Text numberOfLines={isShort ? undefined : maxLines}>{text}</Text>
        {/* How high the words are with and without a limit: browsers don't tell their lines. */}
        <Text aria-hidden numberOfLines={maxLines} onLayout={measure('clamped')} style={styles.unseen}>
          {withoutEmptyLines}
        </Text>
        <Text aria-hidden onLayout={measure('whole')} style={styles.unseen}>
          {withoutEmptyLines}
        </Text>
      </View>
      {isLong && (
        <Text role="button" color={colors.textSecondary} onPress={onMore} style={styles.more}>
          {moreLabel}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: spacing.s1 },
  unseen: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  more: { alignSelf: 'flex-start', fontFamily: fontFamily.semiBold },
});
