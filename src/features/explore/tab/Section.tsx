import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Loader } from '#/design/components/Loader';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import { EXPLORE_COPY, EXPLORE_SECTIONS, type ExploreSection } from './copy';

interface SectionProps {
  /**
   * Also the key under which EXPLORE_SECTIONS keeps the heading.
   */
  name: ExploreSection;
  /** Without it there is no "See all". */
  onSeeAll?: () => void;
  children: ReactNode;
}

/** A part of the page, from edge to edge. One that has nothing to show isn't there. */
export function Section({ name, onSeeAll, children }: SectionProps) {
  return (
    <View style={styles.section}>
      <SectionHeader title={EXPLORE_SECTIONS[name]} onSeeAll={onSeeAll} />
      {children}
    </View>
  );
}

function SectionHeader({ title, onSeeAll }: { title: string; onSeeAll?: () => void }) {
  const { colors } = useTheme().theme;
  // The hitSlop lets presses just outside the small "See all" text count too.
  return (
    <View style={styles.header}>
      <Text variant="pSemiBold" role="heading">
        {title}
      </Text>
      {onSeeAll && (
        <Pressable
          accessibilityRole="button"
          hitSlop={spacing.s3}
          onPress={onSeeAll}
          style={({ pressed }) => pressed && { opacity: PRESSED_OPACITY }}
        >
          <Text variant="link" color={colors.textSecondary}>
            {EXPLORE_COPY.seeAll}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

/** In place of a rail whose cards are on their way. */
export function RailPending() {
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.pending, { backgroundColor: colors.backgroundSecondary }]}>
      <Loader size="small" color={colors.textTertiary} />
    </View>
  );
}

/**
 * Shared by the rails of competitions, events and artists, and by the loader box that stands in
 * for a card.
 */
export const SMALL_CARD = 140;

/**
 * The section has no side padding, so that a rail can scroll from edge to edge. Header and loader
 * box bring their own s4, the same as the rail's padding, which puts the loader where the first
 * card will be.
 */
const styles = StyleSheet.create({
  section: { marginTop: spacing.s6 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    marginBottom: spacing.s3,
  },
  pending: {
    width: SMALL_CARD,
    height: SMALL_CARD,
    marginLeft: spacing.s4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.r5,
  },
});
