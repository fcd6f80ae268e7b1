import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { POST_TYPE } from '#/core/constants/postTypes';
import { useHaptics } from '#/core/haptics/useHaptics';
import { ROUTES } from '#/core/navigation/routes';
import { formatCount } from '#/core/texts/formatCount';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { BookmarkIcon } from '#/design/icons/BookmarkIcon';
import { CommentIcon } from '#/design/icons/CommentIcon';
import { ShareIcon } from '#/design/icons/ShareIcon';
import { useKeepNoticesAbove } from '#/design/noticePlace';
import { palette, spacing } from '#/design/tokens';
import { useCommentCount } from '#/features/reactions/comments/useCommentCount';
import { PostLikes } from '#/features/reactions/likes/PostLikes';
import { useSave } from '#/features/reactions/saves/useSaves';
import { shareFeedItem } from '#/features/reactions/sharing/shareFeedItem';
import type { PlayableVideo } from './records';

interface VideoActionBarProps {
  video: PlayableVideo;
  onCommentsPress: () => void;
}

/** What one can say about the video. */
export function VideoActionBar({ video, onCommentsPress }: VideoActionBarProps) {
  const t = useTranslation('Feed.accessibility');
  const router = useRouter();
  const { lightImpact } = useHaptics();
  const { id, kind, artist: author, knownAt, isBookmarked } = video;
  const content = { contentId: id, type: kind };
  const comments = formatCount(useCommentCount(content, video));
  const { isSaved, toggleSave } = useSave({
    contentId: id,
    contentType: kind,
    isKnownSaved: isBookmarked,
    knownAt,
  });
  useKeepNoticesAbove(BAR_HEIGHT);
  const postType = kind === 'POST' ? POST_TYPE.POST : POST_TYPE.VIDEO;

  const withTap = (action: () => unknown) => () => {
    lightImpact();
    void action();
  };

  return (
    <View testID="video-action-bar" style={styles.bar}>
      <PostLikes
        {...content}
        isActive
        known={video}
        authorName={author}
        color={palette.white100}
        onLikesPress={() => router.push({ pathname: ROUTES.LIKES, params: content })}
      />
      <IconButton
        label={t(comments ? 'comment' : 'commentUncounted', { author, count: comments })}
        style={styles.comments}
        onPress={withTap(onCommentsPress)}
      >
        <CommentIcon {...ICON} />
        <Text color={palette.white100}>{comments}</Text>
      </IconButton>
      <IconButton
        label={t('share', { author })}
        onPress={withTap(() => shareFeedItem({ id, postType, authorName: author }))}
      >
        <ShareIcon {...ICON} />
      </IconButton>
      <IconButton
        label={t(isSaved ? 'unbookmark' : 'bookmark', { author })}
        isOn={isSaved}
        style={styles.save}
        onPress={withTap(toggleSave)}
      >
        <BookmarkIcon {...ICON} fill={isSaved ? palette.white100 : undefined} />
      </IconButton>
    </View>
  );
}

/** With the room around it. */
const BAR_HEIGHT = 76;

const ICON = { width: 22, height: 22, color: palette.white100 };

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4, paddingTop: spacing.s6 },
  comments: { flexDirection: 'row', gap: spacing.s1_5 },
  save: { marginLeft: 'auto' },
});
