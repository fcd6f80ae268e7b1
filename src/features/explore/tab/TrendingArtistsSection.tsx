/*
 * Shows artists as a rail of cards that open the artist, with a follow button below each picture.
 * The section compares every artist with the user of the session, and the card leaves out the
 * button on one's own profile. Following is handled in the button, by artist id, so the section
 * holds no state for it.
 */
import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSession } from '#/core/session/sessionStore';
import { Button } from '#/design/components/Button';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import type { ExploreArtist } from '#/features/people/artists/records';
import { useFollow } from '#/features/people/artists/useFollowing';
import { openArtist } from '#/features/people/openPerson';
import { EXPLORE_COPY } from './copy';
import { Rail } from './Rail';
import { RailPending, Section, SMALL_CARD } from './Section';
import { useExploreArtists } from './trendingArtists';

export function TrendingArtistsSection() {
  const { artists, isLoading } = useExploreArtists();
  const { user } = useSession();
  // An empty list means two things: while loading, the section stands there with a loader, and
  // afterwards it is gone. Artists that are already there are shown even if isLoading is true.
  if (artists.length === 0) {
    return isLoading ? (
      <Section name="trendingArtists">
        <RailPending />
      </Section>
    ) : null;
  }
  // Either match makes the card one's own, the profile id or the user id. It still opens the
  // profile, but has no follow button.
  return (
    <Section name="trendingArtists">
      <Rail
        items={artists}
        renderItem={(artist) => (
          <ArtistCard
            artist={artist}
            isOwnProfile={artist.id === user?.profileId || artist.userId === user?.id}
          />
        )}
      />
    </Section>
  );
}

/**
 * The button lies outside the Pressable, so that following somebody doesn't open their page as
 * well. Name and picture are handed to openArtist along with the id.
 */
function ArtistCard({ artist, isOwnProfile }: { artist: ExploreArtist; isOwnProfile: boolean }) {
  const router = useRouter();
  const { colors } = useTheme().theme;
  const { id, name, image } = artist;
  return (
    <View style={styles.card}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        onPress={() => openArtist(router, { id, displayName: name, avatar: image })}
        style={({ pressed }) => [styles.artist, pressed && { opacity: PRESSED_OPACITY }]}
      >
        <Picture source={image} style={[styles.picture, { backgroundColor: colors.surfaceDisabled }]} />
        <Text align="center" numberOfLines={1}>
          {name}
        </Text>
      </Pressable>
      {!isOwnProfile && <FollowButton artist={artist} />}
    </View>
  );
}

/**
 * Separate from the card, so that useFollow is called only where there is a button.
 */
function FollowButton({ artist: { id, name } }: { artist: ExploreArtist }) {
  const { colors } = useTheme().theme;
  const { isFollowing, toggleFollow } = useFollow(id);
  // The label names the present state, not what a press will do: "following" once one follows. The
  // artist's name is added for screen readers, since a rail has many buttons with the same title.
  const label = EXPLORE_COPY[isFollowing ? 'following' : 'follow'];
  // While following, the colours are turned round: the text colour fills the button and the page's
  // background colours the title.
  return (
    <Button
      size="sm"
      title={label}
      numberOfLines={1}
      accessibilityLabel={`${label} ${name}`}
      onPress={toggleFollow}
      style={[styles.follow, isFollowing && { backgroundColor: colors.textPrimary }]}
      titleStyle={isFollowing && { color: colors.background }}
    />
  );
}

/**
 * The button grows with its label from 120 up to the card's 140, and no further; a longer label is
 * cut off after one line.
 */
const styles = StyleSheet.create({
  card: { width: SMALL_CARD, alignItems: 'center', gap: spacing.s2 },
  artist: { width: '100%', gap: spacing.s1 },
  picture: { width: SMALL_CARD, height: SMALL_CARD, borderRadius: radius.r5 },
  // Wider for people who read large text.
  follow: { minWidth: 120, maxWidth: SMALL_CARD, minHeight: 32, paddingHorizontal: spacing.s2 },
});
