/*
 * Lays out the written part of one event: title, artist, ticket button, a card with day, time and
 * place, then the details. The lock works by leaving elements out of the tree, so a new piece of
 * the event shows to everybody unless it is put behind isLocked too. Nothing is fetched or kept in
 * state here; the parent passes the data in and gets presses back through two callbacks.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { formatEventTime, getEventDateDisplay } from '#/core/dates/eventDates';
import type { ImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing, stroke } from '#/design/tokens';
import type { ArtistEvent } from '#/features/catalogue/events/records';

/**
 * Used for both width and height, so that the full radius gives a circle.
 */
const AVATAR_SIZE = 28;

interface EventContentProps {
  event: ArtistEvent;
  artist: { name: string; avatar: ImageSource };
  /** Then only title, artist and day are told. */
  isLocked: boolean;
  /**
   * Stays reachable under the lock, since the artist's row is drawn either way.
   */
  onArtistPress: () => void;
  /**
   * Can't be called while isLocked is true, because the button is then not rendered.
   */
  onGetTickets: () => void;
}

export function EventContent({ event, artist, isLocked, onArtistPress, onGetTickets }: EventContentProps) {
  const t = useTranslation('Events');
  const { colors } = useTheme().theme;
  // May be an empty string; the day then stands alone in the card.
  const time = formatEventTime(event.time);

  // The divider in the card belongs to the place below it: with neither venue nor address, both
  // go, and the card ends after the day and time.
  return (
    <View style={styles.content}>
      <Text variant="h3" accessibilityRole="header">
        {event.title}
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`View ${artist.name}'s profile`}
        onPress={onArtistPress}
        style={({ pressed }) => [styles.artist, pressed && { opacity: PRESSED_OPACITY }]}
      >
        <Picture source={artist.avatar} style={styles.avatar} />
        <Text variant="pSemiBold" numberOfLines={1} style={styles.name}>
          {artist.name}
        </Text>
      </Pressable>
      {!isLocked && <Button size="lg" title={t('getTickets')} onPress={onGetTickets} />}
      <View style={[styles.card, { backgroundColor: colors.control }]}>
        <View>
          <Text variant="pSemiBold">{getEventDateDisplay(event.date).full}</Text>
          {!isLocked && time !== '' && <Text color={colors.textSecondary}>{time}</Text>}
        </View>
        {!isLocked && (event.venueName || event.address) && (
          <>
            <View style={[styles.line, { backgroundColor: colors.line }]} />
            <View>
              {event.venueName && <Text variant="pSemiBold">{event.venueName}</Text>}
              {event.address && <Text color={colors.textSecondary}>{event.address}</Text>}
            </View>
          </>
        )}
      </View>
      {!isLocked && event.eventDetails && (
        <View style={styles.details}>
          <Text variant="h5" accessibilityRole="header">
            {t('eventDetails')}
          </Text>
          <Text>{event.eventDetails}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The name may shrink, so a long one is cut to its single line beside the avatar instead of
 * pushing past the row's edge.
 */
const styles = StyleSheet.create({
  content: { gap: spacing.s4, padding: spacing.s4 },
  artist: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  avatar: { width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: radius.full },
  name: { flexShrink: 1 },
  card: { gap: spacing.s3, padding: spacing.s4, borderRadius: radius.r6 },
  line: { height: stroke.s2 },
  details: { gap: spacing.s2 },
});
