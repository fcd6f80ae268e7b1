import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useRelativeTime } from '#/core/dates/useRelativeTime';
import { artistPicture } from '#/core/images/artistPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { type ProfileSheetUser, profileFieldsByRole } from '#/features/people/openPerson';
import { CommentSwipeableRow } from './CommentSwipeableRow';
import { RepliesToggle } from './RepliesToggle';
import type { Comment, CommentReply } from './records';
import type { ReplyTarget } from './useComments';

interface CommentItemProps {
  comment: Comment;
  visibleReplies: CommentReply[];
  /** For the way to them; there is none at 0. */
  hiddenReplyCount: number;
  canHideReplies: boolean;
  isLoadingReplies: boolean;
  currentUserProfileId: string | null;
  onReply: (target: ReplyTarget) => void;
  onViewMoreReplies: (commentId: string) => void;
  onHideReplies: (commentId: string) => void;
  onUserPress: (user: ProfileSheetUser) => void;
  onDeleteComment: (commentId: string) => void;
  onDeleteReply: (commentId: string, replyId: string) => void;
  onReport: (id: string) => void;
}

/** A comment with its replies. Each can be swiped aside for what can be done with it. */
export function CommentItem({
  comment,
  visibleReplies,
  hiddenReplyCount,
  canHideReplies,
  isLoadingReplies,
  currentUserProfileId,
  onReply,
  onViewMoreReplies,
  onHideReplies,
  onUserPress,
  onDeleteComment,
  onDeleteReply,
  onReport,
}: CommentItemProps) {
  const t = useTranslation('Feed.comments');
  const { colors } = useTheme().theme;
  const entryProps = (entry: CommentReply) => ({
    entry,
    isOwn: entry.profileId === currentUserProfileId,
    onUserPress,
    onReply: () => onReply({ commentId: comment.id, username: entry.username }),
    onReport: () => onReport(entry.id),
  });

  return (
    <View style={styles.thread}>
      <Entry {...entryProps(comment)} onDelete={() => onDeleteComment(comment.id)} />
      {visibleReplies.map((reply) => (
        <View key={reply.id} style={styles.indented}>
          <Entry {...entryProps(reply)} onDelete={() => onDeleteReply(comment.id, reply.id)} />
        </View>
      ))}
      {isLoadingReplies && (
        <ActivityIndicator
          size="small"
          color={colors.textTertiary}
          style={[styles.indented, styles.loading]}
        />
      )}
      {hiddenReplyCount > 0 && (
        <RepliesToggle
          text={t('viewMoreReplies', { count: hiddenReplyCount })}
          onPress={() => onViewMoreReplies(comment.id)}
        />
      )}
      {canHideReplies && <RepliesToggle text={t('hideReplies')} onPress={() => onHideReplies(comment.id)} />}
    </View>
  );
}

interface EntryProps {
  entry: CommentReply;
  /** The viewer wrote it, as the profile that is in use. */
  isOwn: boolean;
  onUserPress: (user: ProfileSheetUser) => void;
  onReply: () => void;
  onReport: () => void;
  onDelete: () => void;
}

function Entry({ entry, isOwn, onUserPress, onReply, onReport, onDelete }: EntryProps) {
  const t = useTranslation('Feed.comments');
  const { colors } = useTheme().theme;
  const { username, profileId, comment, createdAt } = entry;
  const age = useRelativeTime(createdAt);
  const avatar = artistPicture(entry.avatar);
  const person = { id: profileId, profileId, username, displayName: username, avatar };
  const author = {
    accessibilityRole: 'button',
    accessibilityLabel: username,
    onPress: () => onUserPress({ ...person, ...profileFieldsByRole(entry.role, profileId) }),
  } as const;

  return (
    <CommentSwipeableRow isOwn={isOwn} onReply={onReply} onReport={onReport} onDelete={onDelete}>
      <View style={styles.entry}>
        <Pressable {...author}>
          <Picture source={avatar} style={styles.avatar} />
        </Pressable>
        <View style={styles.words}>
          <View style={styles.byline}>
            <Pressable {...author} style={styles.name}>
              <Text variant="p2SemiBold" numberOfLines={1}>
                {username}
              </Text>
            </Pressable>
            <Text variant="infoText" color={colors.textTertiary}>
              {age}
            </Text>
          </View>
          <Text variant="p2">{comment}</Text>
          <Text
            variant="infoText"
            color={colors.textTertiary}
            role="button"
            onPress={onReply}
            style={styles.reply}
          >
            {t('reply')}
          </Text>
        </View>
      </View>
    </CommentSwipeableRow>
  );
}

const AVATAR_SIZE = 32;
const AVATAR_GAP = spacing.s2;

const styles = StyleSheet.create({
  thread: { marginBottom: spacing.s1 },
  indented: { marginLeft: AVATAR_SIZE + AVATAR_GAP },
  loading: { alignSelf: 'flex-start', marginVertical: spacing.s1 },
  entry: { flexDirection: 'row', gap: AVATAR_GAP, paddingVertical: spacing.s2 },
  avatar: { width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: radius.full },
  words: { flex: 1 },
  byline: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  name: { flexShrink: 1 },
  reply: { alignSelf: 'flex-start', paddingVertical: spacing.s1 },
});
