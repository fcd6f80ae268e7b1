/*
 * Shows newly released albums as a rail of cards, each leading to the album's screen. The like
 * count arrives with the list, and each card passes it on to the shared likes together with the
 * time of the fetch. What the card draws is the answer from there, not the count in the record.
 */
import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, View } from 'react-native';
import { DEFAULT_ARTIST_NAME } from '#/core/constants/names';
import { getImageSource } from '#/core/images/imageSource';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { ROUTES } from '#/core/navigation/routes';
import { FillingPicture } from '#/design/components/FillingPicture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import { ContentLikes } from '#/features/catalogue/components/ContentLikes';
import { PictureBadge } from '#/features/catalogue/components/PictureBadge';
import { usePostLikes } from '#/features/reactions/likes/queries';
import { useRecentReleasedAlbums } from '../queries';
import type { RecentAlbum } from '../records';
import { Rail } from './Rail';
import { Section } from './Section';

export function RecentReleasesSection() {
  // dataUpdatedAt is the time of the last successful fetch. It tells how old the like counts in
  // this list are.
  const { data: albums = [], dataUpdatedAt } = useRecentReleasedAlbums();
  if (albums.length === 0) return null;
  return (
    <Section name="recentReleases">
      <Rail items={albums} renderItem={(album) => <ReleaseCard release={album} knownAt={dataUpdatedAt} />} />
    </Section>
  );
}

function ReleaseCard({ release, knownAt }: { release: RecentAlbum; knownAt: number }) {
  const router = useRouter();
  const { colors } = useTheme().theme;
  const { id, title, mainArtists, artWorkUrl, likeCount } = release;
  // An empty string falls back on the default as well, which ?? would not do. The result is drawn,
  // spoken and sent along to the album's screen.
  const artist = mainArtists || DEFAULT_ARTIST_NAME;
  // Nothing is asked: a like that was given on another screen is known here too.
  const { likes = 0, isLiked } = usePostLikes({
    contentId: id,
    type: 'ALBUM',
    isActive: false,
    known: { likes: likeCount ?? 0, knownAt },
  });

  // The route gets title and artist besides the id, the artist being the name worked out above and
  // not the raw field. The artwork falls back on a shipped picture when its address gives no
  // source.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${title}, ${artist}`}
      onPress={() => router.push({ pathname: ROUTES.ALBUM_DETAIL, params: { id, title, artist } })}
      style={({ pressed }) => [styles.card, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <View style={styles.artwork}>
        <FillingPicture source={getImageSource(artWorkUrl) ?? SHIPPED_PICTURES.tourAlbum} />
        <PictureBadge corner="bottomLeft">
          <ContentLikes likes={likes} isLiked={isLiked} size={12} color={colors.textInverse} />
        </PictureBadge>
      </View>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text variant="link" color={colors.textSecondary} numberOfLines={1}>
        {artist}
      </Text>
    </Pressable>
  );
}

/**
 * Side of the square artwork and width of the card. These cards are larger than the 140 of
 * SMALL_CARD, so they keep a size of their own.
 */
const SIZE = 174;

const styles = StyleSheet.create({
  card: { width: SIZE },
  artwork: {
    width: SIZE,
    height: SIZE,
    marginBottom: spacing.s1,
    borderRadius: radius.r5,
    overflow: 'hidden',
  },
  title: { fontFamily: fontFamily.semiBold },
});
