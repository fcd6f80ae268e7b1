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

/** The first lines of a text. Where there are more, a way to the whole of it. */
export function ClampedText({ text, maxLines, moreLabel, onMore }: ClampedTextProps) {
  const { colors } = useTheme().theme;
  const [heights, setHeights] = useState({ shown: 0, whole: 0 });
  const measure =
    (what: 'shown' | 'whole') =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setHeights((known) => ({ ...known, [what]: layout.height }));

  return (
    <View style={styles.box}>
      <View>
        <Text numberOfLines={maxLines} onLayout={measure('shown')}>
          {text}
        </Text>
        {/* How high the text would be: browsers don't tell its lines. */}
        <Text aria-hidden onLayout={measure('whole')} style={styles.unseen}>
          {text}
        </Text>
      </View>
      {heights.whole > heights.shown + 1 && (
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
