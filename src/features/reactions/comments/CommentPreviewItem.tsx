import { View } from 'react-native';
import { COMMENT_INDENT, CommentEntry, ReplyButton } from './CommentEntry';
import type { CommentReply, ReplyTarget } from './records';

interface CommentPreviewItemProps {
  comment: CommentReply;
  /** Of a reply: the comment that it belongs to. Whoever answers it answers there. */
  parentCommentId?: string;
  onReply: (target: ReplyTarget) => void;
}

/** A comment on the page of what it is about: to be read and answered, and no more. */
export function CommentPreviewItem({ comment, parentCommentId, onReply }: CommentPreviewItemProps) {
  const { id, username } = comment;
  const isNested = parentCommentId !== undefined;
  return (
    <View style={isNested && { marginLeft: COMMENT_INDENT }}>
      <CommentEntry entry={comment} avatarSize={isNested ? undefined : 44}>
        <ReplyButton onPress={() => onReply({ commentId: parentCommentId ?? id, username })} />
      </CommentEntry>
    </View>
  );
}
