import { StyleSheet, View } from 'react-native';
import { artistPicture } from '#/core/images/artistPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Loader } from '#/design/components/Loader';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { type ProfileSheetUser, profileFieldsByRole } from '#/features/people/openPerson';
import { COMMENT_INDENT, CommentEntry, ReplyButton } from './CommentEntry';
import { CommentSwipeableRow } from './CommentSwipeableRow';
import { RepliesToggle } from './RepliesToggle';
import { type Comment, type CommentReply, isWrittenBy, type ReplyTarget } from './records';

interface CommentItemProps {
  comment: Comment;
  visibleReplies: CommentReply[];
  /** For the way to them; there is none at 0. */
  hiddenReplyCount: number;
  canHideReplies: boolean;
  isLoadingReplies: boolean;
  isDeleting: (id: string) => boolean;
  currentUser: { profileId: string | null; username: string };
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
  isDeleting,
  currentUser,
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
  const entryProps = (entry: CommentReply) => {
    const isOwn = isWrittenBy(entry, currentUser);
    return {
      entry: isOwn ? { ...entry, profileId: currentUser.profileId ?? '' } : entry,
      isOwn,
      isDeleting: isDeleting(entry.id),
      onUserPress,
      onReply: () => onReply({ commentId: comment.id, username: entry.username }),
      onReport: () => onReport(entry.id),
    };
  };

  return (
    <View style={styles.thread}>
      <Entry {...entryProps(comment)} onDelete={() => onDeleteComment(comment.id)} />
      {visibleReplies.map((reply) => (
        <View key={reply.id} style={styles.indented}>
          <Entry {...entryProps(reply)} onDelete={() => onDeleteReply(comment.id, reply.id)} />
        </View>
      ))}
      {isLoadingReplies && (
        <Loader size="small" color={colors.textTertiary} style={[styles.indented, styles.loading]} />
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
  isDeleting: boolean;
  onUserPress: (user: ProfileSheetUser) => void;
  onReply: () => void;
  onReport: () => void;
  onDelete: () => void;
}

function Entry({ entry, isOwn, isDeleting, onUserPress, onReply, onReport, onDelete }: EntryProps) {
  const { username, profileId, role, avatar } = entry;
  const person = { id: profileId, profileId, username, displayName: username, avatar: artistPicture(avatar) };
  return (
    <CommentSwipeableRow
      entry={entry}
      isOwn={isOwn}
      onReply={onReply}
      onReport={onReport}
      onDelete={onDelete}
    >
      <View aria-busy={isDeleting} style={isDeleting && styles.deleting}>
        <CommentEntry
          entry={entry}
          onAuthorPress={() => onUserPress({ ...person, ...profileFieldsByRole(role, profileId) })}
        >
          <ReplyButton onPress={onReply} />
        </CommentEntry>
      </View>
    </CommentSwipeableRow>
  );
}

const styles = StyleSheet.create({
  thread: { marginBottom: spacing.s1 },
  indented: { marginLeft: COMMENT_INDENT },
  loading: { alignSelf: 'flex-start', marginVertical: spacing.s1 },
  deleting: { opacity: 0.4 },
});
