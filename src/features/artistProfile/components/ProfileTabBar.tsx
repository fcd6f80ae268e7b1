/*
 * Draws the tabs of an artist's page as a strip that scrolls sideways. The chosen tab belongs to
 * the caller; the strip itself only remembers where each tab was laid out. A press reports the
 * tab, the caller passes it back as active, and the changed position then makes the strip scroll.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, palette, spacing, stroke } from '#/design/tokens';
import type { ArtistProfileTab } from '../profileTabs';

interface ProfileTabBarProps {
  tabs: readonly ArtistProfileTab[];
  activeTab: ArtistProfileTab;
  onTabChange: (tab: ArtistProfileTab) => void;
}

/** A strip wider than the screen: it follows to the tab that was chosen. */
export function ProfileTabBar({ tabs, activeTab, onTabChange }: ProfileTabBarProps) {
  const t = useTranslation('Feed.artistProfile.tabs');
  const { colors } = useTheme().theme;
  const strip = useRef<ScrollView>(null);
  // Filled tab by tab as the layout events arrive. An unchanged position returns the same object,
  // so React has no new state to render.
  const [positions, setPositions] = useState<Partial<Record<ArtistProfileTab, number>>>({});
  // Undefined until the active tab has been laid out; the effect waits for it.
  const position = positions[activeTab];

  // Depends on the position and not on the tab, so it also runs when the first measurement arrives
  // or a layout change moves the active tab.
  useEffect(() => {
    // Leaves EDGE free before the tab. If EDGE is 16, a tab at 200 scrolls the strip to 184. The
    // first tab starts at 16 because of the padding and gives 0, and the maximum rules out
    // negative targets.
    if (position !== undefined) strip.current?.scrollTo({ x: Math.max(0, position - EDGE), animated: true });
  }, [position]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      role="tablist"
      style={[styles.strip, { borderColor: colors.divider }]}
      contentContainerStyle={styles.tabs}
    >
      {tabs.map((tab) => {
        const isActive = tab === activeTab;
        return (
          <Pressable
            key={tab}
            role="tab"
            accessibilityLabel={t(tab)}
            aria-selected={isActive}
            onPress={() => onTabChange(tab)}
            onLayout={({ nativeEvent: { layout } }) =>
              setPositions((known) => (known[tab] === layout.x ? known : { ...known, [tab]: layout.x }))
            }
            style={styles.tab}
          >
            <Text color={isActive ? colors.textPrimary : colors.textTertiary} style={styles.label}>
              {t(tab)}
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

/**
 * Shared by the strip's padding, the gaps and the scrolling, so a tab that was scrolled to keeps
 * the same distance from the edge as the first one.
 */
const EDGE = spacing.s4;

const styles = StyleSheet.create({
  strip: { borderBottomWidth: stroke.s2 },
  tabs: { gap: EDGE, paddingHorizontal: EDGE },
  tab: { paddingVertical: 7 },
  label: { fontFamily: fontFamily.semiBold },
  indicator: { position: 'absolute', left: 0, right: 0, bottom: 0, height: stroke.s3 },
});
