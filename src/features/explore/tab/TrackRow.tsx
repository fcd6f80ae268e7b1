/*
 * Draws one row of the trending tracks: position, artwork, names and likes, then a bookmark and a
 * round play button. The premium lock is worked out first, and handler, icon and label are all
 * chosen from it. An open song is played or paused through the shared player, while a locked one
 * hands the press to the parent through onLockedPress.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { artistPicture } from '#/core/images/artistPicture';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { BookmarkIcon } from '#/design/icons/BookmarkIcon';
import { LockIcon } from '#/design/icons/LockIcon';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, PRESSED_OPACITY, radius, spacing, stroke } from '#/design/tokens';
import { ContentLikes } from '#/features/catalogue/components/ContentLikes';
import { LockedPicture } from '#/features/catalogue/components/LockedPicture';
import { usePremiumLock } from '#/features/payments/subscriptions/premiumLock';
import { UntilSongComes } from '#/features/playback/components/UntilSongComes';
import { useMiniPlayer, useSongRows } from '#/features/playback/useMiniPlayer';
import { useLikedCells } from '#/features/reactions/likes/queries';
import { useSongBookmark } from '#/features/reactions/saves/useSongBookmark';
import type { TrendingTrack } from '../records';
import { EXPLORE_COPY } from './copy';

interface TrackRowProps {
  /** From 1. */
  position: number;
  track: TrendingTrack;
  onLockedPress: () => void;
}

/** A song that plays, or a locked one, all of which asks for a subscription. */
export function TrackRow({ position, track, onLockedPress }: TrackRowProps) {
  const { colors } = useTheme().theme;
  const { id, title, mainArtist, profileId, userId, isExclusive, artWorkUrl, songUrl } = track;
  // Kept apart from isExclusive: the star goes by the track alone, whereas lock, handler and
  // bookmark go by this answer.
  const isLocked = usePremiumLock({ author: { name: mainArtist, profileId, userId }, isExclusive });
  const songs = useSongRows();
  const isPlaying = songs.isPlaying(id);
  // The hook works on lists, so the track goes in as a list of one and its cell is taken out
  // again. The cell may be undefined, hence the ?. where the likes are drawn.
  const [cell] = useLikedCells([{ id }], 'SONG');
  // With a profileId the song is handed over by id along with its artist. Without one, the player
  // gets all it needs directly: title, artist, cover and address.
  const play = () => {
    // Without its artist nobody can tell what lies around it: it plays alone.
    if (profileId) return songs.pressSong(id, profileId);
    const cover = artistPicture(artWorkUrl);
    // getState reads the store at the moment of the press, and the row doesn't subscribe to it. A
    // songUrl of null is passed as undefined.
    useMiniPlayer
      .getState()
      .playSong({ title, artist: mainArtist, cover, audioSource: songUrl ?? undefined });
  };
  // The row and the round button share this handler, so both do the same for a locked song.
  const press = isLocked ? onLockedPress : play;
  // Locked is asked before playing: a song that is locked while it plays shows the lock, not the
  // pause sign.
  const Icon = isLocked ? LockIcon : isPlaying ? PauseIcon : PlayIcon;
  // A key of EXPLORE_COPY, chosen in the same order as the icon above. Change the two together, or
  // the button will say something other than it shows.
  const action = isLocked ? 'lockedLabel' : isPlaying ? 'pauseLabel' : 'playLabel';

  // Bookmark and round button stand beside the pressable song, not inside it, so that each is a
  // target of its own. The round button wraps its icon in UntilSongComes, which is given the
  // song's id.
  return (
    <View style={[styles.row, { borderColor: colors.outline }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${title}, ${mainArtist}`}
        onPress={press}
        style={({ pressed }) => [styles.song, pressed && { opacity: PRESSED_OPACITY }]}
      >
        <Text variant="p2SemiBold" color={colors.textSecondary} align="center" style={styles.position}>
          {position}
        </Text>
        <View style={styles.artwork}>
          <LockedPicture source={artistPicture(artWorkUrl)} lockSize={14} isLocked={isLocked} />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <View style={styles.facts}>
            <Text variant="p2" color={colors.textSecondary} numberOfLines={1} style={styles.artist}>
              {mainArtist}
            </Text>
            <ContentLikes likes={cell?.likes} isLiked={cell?.isLiked} size={12} color={colors.textTertiary} />
          </View>
        </View>
        {isExclusive && (
          <View accessible role="img" accessibilityLabel={`${EXPLORE_COPY.exclusiveLabel}: ${title}`}>
            <StarIcon width={16} height={16} color={colors.primary} fill={colors.primary} />
          </View>
        )}
      </Pressable>
      {!isLocked && <BookmarkButton songId={id} title={title} />}
      <IconButton
        label={`${EXPLORE_COPY[action]}: ${title}`}
        look="round"
        circle={32}
        takesQuickPresses
        onPress={press}
      >
        <UntilSongComes songId={id} color={colors.textPrimary}>
          <Icon width={12} height={12} color={colors.textPrimary} />
        </UntilSongComes>
      </IconButton>
    </View>
  );
}

/**
 * A component of its own, so that the bookmark hook runs just for songs that aren't locked. Hooks
 * can't be called conditionally within the row.
 */
function BookmarkButton({ songId, title }: { songId: string; title: string }) {
  const { isBookmarked, toggleBookmark } = useSongBookmark({ songId });
  return (
    <IconButton
      Icon={BookmarkIcon}
      label={`${EXPLORE_COPY.saveLabel}: ${title}`}
      isOn={isBookmarked}
      onPress={() => void toggleBookmark()}
    />
  );
}

/**
 * The texts take the width that is left over. A long artist name shrinks and is cut off after one
 * line, which keeps the likes beside it visible. The position has a minimum width, so narrow
 * digits don't shift the artwork from row to row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, borderBottomWidth: stroke.s2 },
  song: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 53 },
  position: { minWidth: 14 },
  artwork: { width: 40, height: 40, borderRadius: radius.r5, overflow: 'hidden' },
  texts: { flex: 1 },
  title: { fontFamily: fontFamily.semiBold },
  facts: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  artist: { flexShrink: 1 },
});
