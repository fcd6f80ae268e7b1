/*
 * Draws one pill for each option and reports the one that is pressed. The selection belongs to the
 * caller: a press changes nothing here until `selected` comes back changed. The same pills go
 * either into a plain row that they fill or into one that scrolls sideways.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { radius, spacing } from '../tokens';
import { Text } from './Text';

interface PillRowProps<Option extends string> {
  /** Of the whole row. */
  label?: string;
  /**
   * Each is used as a key, so none may appear twice.
   */
  options: readonly Option[];
  /**
   * If it isn't among the options, no pill is highlighted.
   */
  selected: Option;
  labelOf: (option: Option) => string;
  /**
   * Called for the selected pill as well, so the caller must cope with being told the same option
   * again.
   */
  onSelect: (option: Option) => void;
  /** They share the width; otherwise the row scrolls. */
  isFilled?: boolean;
}

/** Small round tabs, by which a list is chosen. */
export function PillRow<Option extends string>({
  label,
  options,
  selected,
  labelOf,
  onSelect,
  isFilled = false,
}: PillRowProps<Option>) {
  const { colors } = useTheme().theme;
  const pills = options.map((option) => {
    const isSelected = option === selected;
    return (
      <Pressable
        key={option}
        role="tab"
        accessibilityLabel={labelOf(option)}
        aria-selected={isSelected}
        hitSlop={AROUND}
        onPress={() => onSelect(option)}
        style={[
          styles.pill,
          isFilled && styles.wide,
          { backgroundColor: isSelected ? colors.textPrimary : colors.pill },
        ]}
      >
        <Text
          variant="p2SemiBold"
          maxFontSizeMultiplier={1.3}
          numberOfLines={1}
          color={isSelected ? colors.background : colors.textPrimary}
        >
          {labelOf(option)}
        </Text>
      </Pressable>
    );
  });

  // Filled pills share the width equally, with less padding, and a label that doesn't fit is cut
  // to one line.
  if (isFilled) {
    return (
      <View role="tablist" accessibilityLabel={label} style={styles.row}>
        {pills}
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      role="tablist"
      accessibilityLabel={label}
      style={styles.strip}
      contentContainerStyle={[styles.row, styles.scrolled]}
    >
      {pills}
    </ScrollView>
  );
}

/** A pill is lower than a finger is wide. */
const AROUND = { top: spacing.s2, bottom: spacing.s2 };

/**
 * The strip's negative margin and the padding of its content cancel out: the touch area grows by
 * `spacing.s2` above and below, while the row takes no more height among its neighbours.
 */
const styles = StyleSheet.create({
  // What scrolls cuts off the room around the pills, unless it holds it.
  strip: { flexGrow: 0, flexShrink: 0, marginVertical: -spacing.s2 },
  scrolled: { paddingVertical: spacing.s2 },
  row: { flexDirection: 'row', gap: spacing.s2, paddingHorizontal: spacing.s4 },
  pill: {
    minHeight: 28,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.s3_5,
    borderRadius: radius.full,
  },
  wide: { flex: 1, paddingHorizontal: spacing.s2 },
});
