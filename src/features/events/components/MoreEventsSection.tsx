/*
 * Lists further events of an artist under a heading, each as a row with a tag, a title and one
 * line of place and time. The lock is decided per event by the parent's isLocked, which also
 * settles where a press goes. Rows keep the order of the given array, with no sorting or filtering
 * here.
 */
import { StyleSheet, View } from 'react-native';
import { formatEventTime } from '#/core/dates/eventDates';
import { useTranslation } from '#/core/texts/I18nProvider';
import { LockedRow } from '#/design/components/LockedRow';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import type { ArtistEventSummary } from '#/features/catalogue/events/records';

interface MoreEventsSectionProps {
  artistName: string;
  events: readonly ArtistEventSummary[];
  /**
   * Asked twice for an event: when its row is drawn and again when it is pressed, so it should be
   * cheap and free of side effects.
   */
  isLocked: (event: ArtistEventSummary) => boolean;
  onPress: (event: ArtistEventSummary) => void;
  /**
   * Gets no event: the parent isn't told which locked row was pressed.
   */
  onLockedPress: () => void;
}

/** The artist's other events, in the order of the artist's own list. */
export function MoreEventsSection({
  artistName,
  events,
  isLocked,
  onPress,
  onLockedPress,
}: MoreEventsSectionProps) {
  const t = useTranslation('Events');
  const { colors } = useTheme().theme;
  // Stands after the hooks, which must run in the same order on each render. Without events the
  // heading is left out too.
  if (events.length === 0) return null;
  return (
    <View>
      <Text variant="h5" accessibilityRole="header" style={styles.heading}>
        {t('moreEvents', { artist: artistName })}
      </Text>
      {events.map((event) => {
        // The day is cut from the text itself, without a Date, so no time zone can shift it:
        // "2030-05-04T00:00" gives "2030-05-04". An empty time drops out together with its " at ".
        const when = [event.date.split('T')[0], formatEventTime(event.time)].filter(Boolean).join(' at ');
        // Joined the same way, so a missing address leaves no stray dot: "Main Street 1 ·
        // 2030-05-04", or the date alone.
        const whereAndWhen = [event.address, when].filter(Boolean).join(' · ');
        return (
          <LockedRow
            key={event.id}
            label={event.title}
            facts={[whereAndWhen]}
            isLocked={isLocked(event)}
            onPress={() => (isLocked(event) ? onLockedPress() : onPress(event))}
          >
            <View style={[styles.tag, { backgroundColor: colors.orangeTint }]}>
              <Text variant="link" color={colors.primary}>
                {t('eventTag')}
              </Text>
            </View>
            <Text variant="pSemiBold" numberOfLines={1}>
              {event.title}
            </Text>
            <Text color={colors.textSecondary}>{whereAndWhen}</Text>
          </LockedRow>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: spacing.s4, paddingTop: spacing.s4, paddingBottom: spacing.s2 },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s0,
    borderRadius: radius.full,
  },
});
