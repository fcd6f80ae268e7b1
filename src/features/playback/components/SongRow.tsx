/*
 * Draws one song of a list as a wide button, with an optional bookmark button laid over it. The
 * parent gives the facts about the song and decides what a press does, while the row asks the
 * player for itself whether this song is playing. Locked and playing together choose both the sign
 * and the spoken words. The bookmark is a sibling of the wide button, and an empty space inside
 * that button holds its place.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { ImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { LockIcon } from '#/design/icons/LockIcon';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, PRESSED_OPACITY, radius, spacing, stroke } from '#/design/tokens';
import { ContentLikes } from '#/features/catalogue/components/ContentLikes';
import { LockedPicture } from '#/features/catalogue/components/LockedPicture';
import { SongBookmarkButton } from '#/features/reactions/saves/SongBookmarkButton';
import { nameAndRest } from '#/platform/readAloud';
import { useSongRows } from '../useMiniPlayer';
import { UntilSongComes } from './UntilSongComes';

interface SongRowProps {
  song: { id: string; title: string };
  /** From 1; for lists with an order. */
  number?: number;
  /** For songs of several covers. */
  picture?: ImageSource;
  /** Its length, or its artist. */
  detail: string;
  likes: number | undefined;
  isLiked?: boolean;
  isExclusive: boolean;
  isLocked: boolean;
  /**
   * Counts as true when left out, so a list has to pass false to have no bookmark.
   */
  canSave?: boolean;
  /** Plays or pauses it; a locked one asks to subscribe. */
  onPress: () => void;
}

/** A song in a list. */
export function SongRow({ song, number, picture, detail, isLocked, ...props }: SongRowProps) {
  const t = useTranslation('SavedSongs.accessibility');
  const { colors } = useTheme().theme;
  const { id, title } = song;
  const { likes, isLiked, isExclusive, canSave = true, onPress } = props;
  // Asked by id, so a list that holds the same song twice shows both rows as playing.
  const isPlaying = useSongRows().isPlaying(id);
  // Locked comes first: a locked song shows the lock even while it plays. The spoken label below
  // tests the two in the same order, so what is heard matches what is seen.
  const Icon = isLocked ? LockIcon : isPlaying ? PauseIcon : PlayIcon;

  // number and picture are compared with undefined, so a number of 0 would still be drawn. An
  // empty detail is skipped, which leaves the likes at the start of their line without a gap
  // before them. The bookmark and the room kept for it depend on the same canSave: with the room
  // alone there would be a hole, with the button alone it would cover the words or the star.
  return (
    <View style={[styles.row, { borderColor: colors.divider }]}>
      <Pressable
        accessibilityRole="button"
        {...nameAndRest(
          `${t(isLocked ? 'locked' : isPlaying ? 'pause' : 'play')}: ${title}`,
          detail,
          isExclusive && t('exclusive'),
        )}
        onPress={onPress}
        style={({ pressed }) => [styles.song, pressed && { opacity: PRESSED_OPACITY }]}
      >
        {number !== undefined && (
          <Text variant="p2SemiBold" color={colors.textTertiary} align="center" style={styles.number}>
            {number}
          </Text>
        )}
        {picture !== undefined && (
          <View style={styles.picture}>
            <LockedPicture source={picture} lockSize={16} blurRadius={40} isLocked={isLocked} />
          </View>
        )}
        <View style={styles.words}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <View style={styles.facts}>
            {detail !== '' && (
              <Text variant="p2" color={colors.textSecondary} numberOfLines={1} style={styles.detail}>
                {detail}
              </Text>
            )}
            <ContentLikes likes={likes} isLiked={isLiked} size={12} color={colors.textSecondary} />
          </View>
        </View>
        {isExclusive && <StarIcon width={16} height={16} color={colors.primary} fill={colors.primary} />}
        {canSave && <View style={styles.bookmarkRoom} />}
        <View style={[styles.play, { backgroundColor: colors.control }]}>
          <UntilSongComes songId={id} color={colors.textPrimary}>
            <Icon width={12} height={12} color={colors.textPrimary} />
          </UntilSongComes>
        </View>
      </Pressable>
      {canSave && (
        // Beside the row's own button, so that each can be reached by itself, and over it, before the play sign.
        <View style={styles.bookmark}>
          <SongBookmarkButton songId={id} title={title} />
        </View>
      )}
    </View>
  );
}

/**
 * Used for the play circle and for the bookmark's distance from the right edge, so that both move
 * together when it changes.
 */
const PLAY_SIZE = 32;
/**
 * The width of the empty space in the row. It has to suit the width of the bookmark button that
 * lies over it.
 */
const BOOKMARK_SIZE = 20;

/**
 * The bookmark's right offset is the play circle plus one gap, 32 + spacing.s3, which is where
 * bookmarkRoom ends in the row below it. This holds as long as the gap of song is spacing.s3 too
 * and no padding is added on the right. With no top or bottom given, the bookmark is centred by
 * the row's justifyContent. The minimum height of facts keeps rows without detail or likes from
 * getting lower there.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'center', marginHorizontal: spacing.s4, borderBottomWidth: stroke.s2 },
  song: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 60,
    paddingVertical: spacing.s2,
  },
  number: { minWidth: spacing.s4 },
  picture: { width: 40, height: 40, borderRadius: radius.r5, overflow: 'hidden' },
  words: { flex: 1 },
  title: { fontFamily: fontFamily.semiBold },
  facts: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, minHeight: 18 },
  detail: { flexShrink: 1 },
  bookmarkRoom: { width: BOOKMARK_SIZE },
  bookmark: { position: 'absolute', right: PLAY_SIZE + spacing.s3 },
  play: {
    width: PLAY_SIZE,
    height: PLAY_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
