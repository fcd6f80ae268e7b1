import { StyleSheet, View } from 'react-native';
import { POST_TYPE, toLikeContentType, toSavedContentType } from '#/core/constants/postTypes';
import { useHaptics } from '#/core/haptics/useHaptics';
import { formatCount } from '#/core/texts/formatCount';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { BookmarkIcon } from '#/design/icons/BookmarkIcon';
import { CommentIcon } from '#/design/icons/CommentIcon';
import { ShareIcon } from '#/design/icons/ShareIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import { type FeedPost, publishedKind } from '#/features/catalogue/feedPosts/records';
import { useCommentCount } from '#/features/reactions/comments/useCommentCount';
import { PostLikes } from '#/features/reactions/likes/PostLikes';
import { useSave } from '#/features/reactions/saves/useSaves';
import { useIsActiveCard } from '../activeCard';
import type { FeedCardActions } from '../cardActions';

interface FeedActionBarProps {
  post: FeedPost;
  /** Lies on a picture, whose colours don't follow the theme. */
  onMedia?: boolean;
  actions: FeedCardActions;
}

/** Like, comment, share and save, at the foot of every card that is open to the viewer. */
export function FeedActionBar({ post, onMedia = false, actions }: FeedActionBarProps) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const content = { contentId: post.id, type: toLikeContentType(publishedKind(post)) ?? 'POST' };
  const isActive = useIsActiveCard(post.id);
  const comments = formatCount(useCommentCount(content, post, isActive));
  const author = post.author.name;
  const color = onMedia ? colors.textInverse : colors.textPrimary;

  return (
    <View style={[styles.bar, onMedia && styles.onMedia]}>
      <PostLikes
        {...content}
        known={post}
        isActive={isActive}
        authorName={author}
        color={color}
        onLikesPress={() => actions.openLikes(post)}
      />
      <IconButton
        label={t(comments ? 'accessibility.comment' : 'accessibility.commentUncounted', {
          author,
          count: comments,
        })}
        style={styles.counted}
        onPress={() => actions.openComments(post)}
      >
        <CommentIcon width={22} height={22} color={color} />
        <Text color={color}>{comments}</Text>
      </IconButton>
      <IconButton
        Icon={ShareIcon}
        label={t('accessibility.share', { author })}
        size={22}
        color={color}
        onPress={() => actions.share(post)}
      />
      <SaveButton post={post} color={color} />
    </View>
  );
}

/** Nothing for what the library doesn't take, and for events, which keep no place in it. */
function SaveButton({ post, color }: { post: FeedPost; color: string }) {
  const t = useTranslation('Feed');
  const { lightImpact } = useHaptics();
  const contentType = toSavedContentType(publishedKind(post));
  const { isSaved, toggleSave } = useSave({
    contentId: post.id,
    contentType: contentType ?? 'POST',
    isKnownSaved: post.isBookmarked,
    knownAt: post.knownAt,
  });
  if (!contentType || post.postType === POST_TYPE.EVENT) return null;

  const label = isSaved ? 'accessibility.unbookmark' : 'accessibility.bookmark';
  const press = () => {
    lightImpact();
    void toggleSave();
  };
  return (
    <View style={styles.end}>
      <IconButton
        Icon={BookmarkIcon}
        label={t(label, { author: post.author.name })}
        size={22}
        color={color}
        isOn={isSaved}
        onPress={press}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s2_5,
    marginHorizontal: spacing.s4 - spacing.s2_5,
    marginBottom: spacing.s1,
  },
  onMedia: {
    marginHorizontal: spacing.s4,
    marginBottom: spacing.s4,
    borderRadius: radius.r6,
    backgroundColor: palette.blackAlpha24,
  },
  counted: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  end: { flex: 1, alignItems: 'flex-end' },
});
