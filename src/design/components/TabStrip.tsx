import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { fontFamily, palette, spacing, stroke } from '../tokens';
import { Text } from './Text';

interface TabStripProps<Tab extends string> {
  tabs: readonly Tab[];
  activeTab: Tab;
  labelOf: (tab: Tab) => string;
  onTabChange: (tab: Tab) => void;
  /** The tabs share the width of the screen, where a few short ones would end halfway. */
  isFilled?: boolean;
}

/** Underlined tabs. When they are wider than the screen, the strip follows to the one that was chosen. */
export function TabStrip<Tab extends string>({
  tabs,
  activeTab,
  labelOf,
  onTabChange,
  isFilled = false,
}: TabStripProps<Tab>) {
  const { colors } = useTheme().theme;
  const strip = useRef<ScrollView>(null);
  const [positions, setPositions] = useState<Partial<Record<string, number>>>({});
  const position = positions[activeTab];

  useEffect(() => {
    if (position !== undefined) strip.current?.scrollTo({ x: Math.max(0, position - EDGE), animated: true });
  }, [position]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      role="tablist"
      style={[styles.strip, { borderColor: colors.divider }]}
      contentContainerStyle={[styles.tabs, isFilled && styles.filled]}
    >
      {tabs.map((tab) => {
        const isActive = tab === activeTab;
        return (
          <Pressable
            key={tab}
            role="tab"
            accessibilityLabel={labelOf(tab)}
            aria-selected={isActive}
            onPress={() => onTabChange(tab)}
            onLayout={({ nativeEvent: { layout } }) =>
              setPositions((known) => (known[tab] === layout.x ? known : { ...known, [tab]: layout.x }))
            }
            style={[styles.tab, isFilled && styles.wide]}
          >
            <Text
              align="center"
              color={isActive ? colors.textPrimary : colors.textTertiary}
              style={styles.label}
            >
              {labelOf(tab)}
            </Text>
            <View
              style={[
                styles.indicator,
                { backgroundColor: isActive ? colors.textPrimary : palette.transparent },
              ]}
            />
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const EDGE = spacing.s4;
/** The tabs are lower than a finger is wide: they reach over what lies above. */
const ABOVE = 6;

const styles = StyleSheet.create({
  // A long list below it doesn't squeeze it.
  strip: { flexGrow: 0, flexShrink: 0, marginTop: -ABOVE, borderBottomWidth: stroke.s2 },
  tabs: { gap: EDGE, paddingHorizontal: EDGE },
  filled: { minWidth: '100%' },
  tab: { paddingTop: 7 + ABOVE, paddingBottom: 7 },
  wide: { flexGrow: 1 },
  label: { fontFamily: fontFamily.semiBold },
  indicator: { position: 'absolute', left: 0, right: 0, bottom: 0, height: stroke.s3 },
});
