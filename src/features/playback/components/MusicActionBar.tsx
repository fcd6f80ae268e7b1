/*
 * Turns one playlist item into four buttons: like, comment, share and save. The item gives the
 * first known counts and saved state together with the time they were known at, and the reaction
 * hooks return the values that are drawn. Likes and saves are toggled through those hooks, sharing
 * is a direct call, and comments are handed up to the parent, which decides how to show them.
 */
import { StyleSheet, View } from 'react-native';
import { LIKE_CONTENT_TYPES, POST_TYPE } from '#/core/constants/postTypes';
import { formatCount } from '#/core/texts/formatCount';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { BookmarkIcon } from '#/design/icons/BookmarkIcon';
import { CommentIcon } from '#/design/icons/CommentIcon';
import { Heart } from '#/design/icons/Heart';
import { ShareIcon } from '#/design/icons/ShareIcon';
import { palette, radius, spacing, stroke } from '#/design/tokens';
import type { CommentedContent } from '#/features/reactions/comments/records';
import { useCommentCount } from '#/features/reactions/comments/useCommentCount';
import { usePostLikes } from '#/features/reactions/likes/queries';
import { useSongBookmark } from '#/features/reactions/saves/useSongBookmark';
import { shareFeedItem } from '#/features/reactions/sharing/shareFeedItem';
import type { PlaylistItem } from '../player/records';

interface MusicActionBarProps {
  item: PlaylistItem;
  /**
   * Gets the id and type of the song that was drawn when the button was pressed, so the receiver
   * can keep it after another song has begun.
   */
  onCommentsPress: (content: CommentedContent) => void;
}

/** What one can do with the song that is heard. */
export function MusicActionBar({ item, onCommentsPress }: MusicActionBarProps) {
  const { id, artist, likeCount, isBookmarked: initialBookmarked, knownAt } = item;
  // One object names the song for the likes, for the comment count and for onCommentsPress, so
  // that the three can't speak of different content.
  const content = { contentId: id, type: LIKE_CONTENT_TYPES.SONG };
  // The count travels with knownAt, the time it belongs to. The same time goes with the comment
  // count and the saved state below, as the three come from one item.
  const likes = usePostLikes({ ...content, known: { likes: likeCount, knownAt } });
  const comments = useCommentCount(content, { comments: item.commentCount, knownAt });
  const { isBookmarked, toggleBookmark } = useSongBookmark({ songId: id, initialBookmarked, knownAt });

  // Each text is used twice, as the button's detail and as the visible number, so both show the
  // same rounding.
  const [likeTotal, commentTotal] = [formatCount(likes.likes), formatCount(comments)];

  return (
    <View style={styles.bar}>
      <IconButton
        label="Like"
        detail={likeTotal}
        isOn={likes.isLiked}
        style={styles.action}
        onPress={likes.toggle}
      >
        <Heart isLiked={likes.isLiked} size={23} color={palette.white100} />
        <Text variant="p2" color={palette.white100}>
          {likeTotal}
        </Text>
      </IconButton>
      <IconButton
        label="Comments"
        detail={commentTotal}
        style={styles.action}
        onPress={() => onCommentsPress(content)}
      >
        <CommentIcon width={23} height={23} color={palette.white100} />
        <Text variant="p2" color={palette.white100}>
          {commentTotal}
        </Text>
      </IconButton>
      <IconButton
        Icon={ShareIcon}
        label="Share"
        size={23}
        color={palette.white100}
        style={styles.action}
        onPress={() => shareFeedItem({ id, postType: POST_TYPE.SONG, authorName: artist })}
      />
      <IconButton
        Icon={BookmarkIcon}
        label="Save"
        size={24}
        color={palette.white100}
        isOn={isBookmarked}
        style={styles.save}
        onPress={toggleBookmark}
      />
    </View>
  );
}

/**
 * The negative margin takes back part of the padding of the screen around it: where that is
 * spacing.s4, the bar ends s4 minus s3 from the edge. The automatic left margin of save takes up
 * the free width, which pushes that button to the far end while the other three stay together on
 * the left.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    // Wider than what stands above it.
    marginHorizontal: -spacing.s3,
    padding: spacing.s2_5,
    borderRadius: radius.r6,
    borderWidth: stroke.s2,
    borderColor: palette.whiteAlpha50,
    backgroundColor: palette.whiteAlpha10,
  },
  action: { flexDirection: 'row', gap: spacing.s1, minHeight: 28 },
  save: { marginLeft: 'auto' },
});
