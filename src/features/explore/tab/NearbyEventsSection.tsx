/*
 * Shows the events around as a rail of cards, each opening the event's detail screen. The query
 * comes from the page as a prop and isn't started here. Its records are mapped to the shape of the
 * card only when a card is rendered, so the rail itself works on the raw ones.
 */
import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, View } from 'react-native';
import { ROUTES } from '#/core/navigation/routes';
import { FillingPicture } from '#/design/components/FillingPicture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, PRESSED_OPACITY, palette, radius, spacing, stroke } from '#/design/tokens';
import { mapNearbyEventToExploreEvent } from '#/features/catalogue/events/mappers';
import type { ExploreEvent } from '#/features/catalogue/events/records';
import { Rail } from './Rail';
import { RailPending, Section, SMALL_CARD } from './Section';
import type { EventsAround } from './useEventsAround';

export function NearbyEventsSection({ around }: { around: EventsAround }) {
  // Data that isn't there yet is treated as an empty list, and isBusy then tells the two cases
  // apart.
  const { data: events = [] } = around.query;
  if (events.length === 0) {
    // The loader is only for a rail with nothing in it. Events that are already there stay on the
    // page while more work is going on; an empty list that isn't busy removes the section.
    return around.isBusy ? (
      <Section name="nearbyEvents">
        <RailPending />
      </Section>
    ) : null;
  }
  return (
    <Section name="nearbyEvents">
      <Rail
        items={events}
        renderItem={(event) => <EventCard event={mapNearbyEventToExploreEvent(event)} />}
      />
    </Section>
  );
}

function EventCard({ event }: { event: ExploreEvent }) {
  const router = useRouter();
  const { colors } = useTheme().theme;
  // Month and day come apart because the badge stacks them, month on top. The spoken label turns
  // them round: day 12 and month "May" are read as "12 May" after title and artist.
  const { id, title, artist, location, month, day, image } = event;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${title}, ${artist}, ${day} ${month}`}
      onPress={() => router.push({ pathname: ROUTES.EVENT_DETAIL, params: { id } })}
      style={({ pressed }) => [styles.card, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <View style={styles.cover}>
        <FillingPicture source={image} />
        <View style={styles.date}>
          <Text variant="captionSemiBold" color={colors.primary} maxFontSizeMultiplier={1.2}>
            {month}
          </Text>
          <Text color={palette.white100} maxFontSizeMultiplier={1.2} style={styles.day}>
            {day}
          </Text>
        </View>
      </View>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text variant="link" color={colors.textTertiary} numberOfLines={1}>
        {artist}
      </Text>
      <Text variant="link" color={colors.textTertiary} numberOfLines={1}>
        {location}
      </Text>
    </Pressable>
  );
}

/**
 * The date badge is a fixed square that doesn't grow with the text size of the device. That is why
 * its two texts may be enlarged by 1.2 at most: the day's line of 18 becomes 21.6, and there is
 * still room for the month.
 */
const DATE_SIZE = 42;

/**
 * The cover clips the picture to its round corners and is also what the date badge is placed
 * against.
 */
const styles = StyleSheet.create({
  card: { width: SMALL_CARD },
  cover: {
    width: SMALL_CARD,
    height: SMALL_CARD,
    marginBottom: spacing.s1,
    borderRadius: radius.r5,
    overflow: 'hidden',
  },
  date: {
    position: 'absolute',
    right: spacing.s1_5,
    bottom: spacing.s1_5,
    width: DATE_SIZE,
    height: DATE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.r3,
    borderWidth: stroke.s2,
    borderColor: palette.whiteAlpha50,
    backgroundColor: palette.blackAlpha65,
  },
  day: { fontFamily: fontFamily.black, lineHeight: 18 },
  title: { fontFamily: fontFamily.semiBold },
});
