/*
 * Draws one event of an artist as a row that can be locked, with a badge, the title and a line for
 * place and time. That line is built once and goes both to LockedRow as a fact and to the visible
 * text, so the two cannot differ.
 */
import { StyleSheet, View } from 'react-native';
import { formatEventDisplayDate } from '#/core/dates/eventDates';
import { useTranslation } from '#/core/texts/I18nProvider';
import { LockedRow } from '#/design/components/LockedRow';
import { Text } from '#/design/components/Text';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import type { ArtistEventSummary } from '#/features/catalogue/events/records';

interface EventListItemProps {
  event: ArtistEventSummary;
  /**
   * Only passed on to LockedRow. The star depends on the event's isExclusive instead, so the two
   * can vary independently.
   */
  isLocked: boolean;
  onPress: () => void;
}

export function EventListItem({ event, isLocked, onPress }: EventListItemProps) {
  const t = useTranslation('Feed.artistProfile.tabs');
  const { colors } = useTheme().theme;
  const { title, address, date, time, isExclusive } = event;
  // Empty parts are dropped before joining, so no separator is left dangling. "Main Hall" and "12
  // May" give "Main Hall · 12 May"; without an address only "12 May" remains.
  const whereAndWhen = [address, formatEventDisplayDate(date, time)].filter(Boolean).join(' · ');
  return (
    <LockedRow label={title} facts={[whereAndWhen]} isLocked={isLocked} onPress={onPress}>
      <View style={styles.signs}>
        <View style={[styles.badge, { backgroundColor: colors.orangeTint }]}>
          <Text variant="link" color={colors.primary}>
            {t('eventBadge')}
          </Text>
        </View>
        {isExclusive && <StarIcon width={16} height={16} color={colors.primary} fill={colors.primary} />}
      </View>
      <Text variant="pSemiBold" numberOfLines={1}>
        {title}
      </Text>
      <Text color={colors.textSecondary}>{whereAndWhen}</Text>
    </LockedRow>
  );
}

const styles = StyleSheet.create({
  signs: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  badge: { paddingHorizontal: spacing.s2, paddingVertical: spacing.s0, borderRadius: radius.full },
});
