/*
 * Shows the running competitions as a rail of cards and decides what a press on one does. A press
 * stores either the opened competition or the artist to subscribe to, depending on access, and the
 * modal and the prompt below the rail follow from these two states. Closing either sets its state
 * back to null. The same two helpers name the artist and pick the picture for card and modal, so
 * both agree.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DEFAULT_ARTIST_NAME } from '#/core/constants/names';
import { getImageSource } from '#/core/images/imageSource';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { Text } from '#/design/components/Text';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import { LockedPicture } from '#/features/catalogue/components/LockedPicture';
import { PictureBadge } from '#/features/catalogue/components/PictureBadge';
import { CompetitionCountdown } from '#/features/competitions/components/CompetitionCountdown';
import { CompetitionDetailsModal } from '#/features/competitions/details/CompetitionDetailsModal';
import {
  type LockedArtist,
  SubscribePrompt,
} from '#/features/payments/subscriptions/components/SubscribePrompt';
import { useCurrentCompetitions } from '../queries';
import type { CurrentCompetition } from '../records';
import { EXPLORE_COPY } from './copy';
import { Rail } from './Rail';
import { Section, SMALL_CARD } from './Section';

export function CurrentCompetitionsSection() {
  const { data: competitions = [] } = useCurrentCompetitions();
  // The record itself is kept, not its id: a refetch while the modal is open doesn't change what
  // it shows.
  const [opened, setOpened] = useState<CurrentCompetition | null>(null);
  const [lockedArtist, setLockedArtist] = useState<LockedArtist | null>(null);
  // This must stay below the hooks, since React wants the same hooks in each render. The modal and
  // the prompt are rendered further down, so an empty list takes them away too.
  if (competitions.length === 0) return null;

  // One of the two states is set per press, so a press never asks for both the details and the
  // subscription.
  const press = (competition: CurrentCompetition) => {
    if (competition.hasAccess) setOpened(competition);
    else setLockedArtist({ id: competition.profileId, name: artistOf(competition) });
  };

  return (
    <Section name="currentCompetitions">
      <Rail
        items={competitions}
        renderItem={(competition) => (
          <CompetitionCard competition={competition} onPress={() => press(competition)} />
        )}
      />
      <CompetitionDetailsModal
        competition={
          opened && {
            id: opened.id,
            title: opened.title,
            shortInfo: opened.shortInfo ?? undefined,
            endDate: opened.endDate,
            image: imageOf(opened),
          }
        }
        artistName={opened ? artistOf(opened) : ''}
        onClose={() => setOpened(null)}
      />
      <SubscribePrompt artist={lockedArtist} onClose={() => setLockedArtist(null)} />
    </Section>
  );
}

/**
 * Blank names count as missing, because an empty string after trim falls through ||. With
 * artistName "  " and artistUsername "nova " the result is "nova"; with both blank or null it is
 * the default name.
 */
const artistOf = ({ artistName, artistUsername }: CurrentCompetition) =>
  artistName?.trim() || artistUsername?.trim() || DEFAULT_ARTIST_NAME;

/**
 * An address that gives no source falls back on the shipped event picture.
 */
const imageOf = ({ imageUrl }: CurrentCompetition) => getImageSource(imageUrl) ?? SHIPPED_PICTURES.event;

interface CompetitionCardProps {
  competition: CurrentCompetition;
  onPress: () => void;
}

function CompetitionCard({ competition, onPress }: CompetitionCardProps) {
  const { colors } = useTheme().theme;
  // Exclusive and locked are two things. Somebody with access to an exclusive competition sees the
  // star and the countdown; without access there is the star, a lock, faded texts and no
  // countdown, and the spoken label says that it is locked.
  const { title, endDate, hasAccess, isExclusive } = competition;
  const artist = artistOf(competition);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${title}, ${artist}${hasAccess ? '' : `. ${EXPLORE_COPY.lockedCompetitionLabel}`}`}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <View style={styles.picture}>
        <LockedPicture source={imageOf(competition)} lockSize={24} isLocked={!hasAccess} />
        {isExclusive && (
          <PictureBadge corner="topLeft">
            <StarIcon width={16} height={16} color={colors.primary} fill={colors.primary} />
          </PictureBadge>
        )}
        {hasAccess && (
          <View style={styles.countdown}>
            <CompetitionCountdown endDate={endDate} />
          </View>
        )}
      </View>
      <View style={!hasAccess && styles.faded}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text variant="link" color={colors.textSecondary} numberOfLines={1}>
          {artist}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * The picture box clips its content to the round corners, and the countdown is placed against that
 * box, not against the card.
 */
const styles = StyleSheet.create({
  card: { width: SMALL_CARD },
  picture: {
    width: SMALL_CARD,
    height: SMALL_CARD,
    marginBottom: spacing.s1,
    borderRadius: radius.r5,
    overflow: 'hidden',
  },
  countdown: { position: 'absolute', left: spacing.s1_5, bottom: spacing.s1_5 },
  faded: { opacity: 0.35 },
  title: { fontFamily: fontFamily.semiBold },
});
