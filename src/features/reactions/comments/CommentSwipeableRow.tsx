import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { type SwipeAction, SwipeableRow } from '#/design/components/SwipeableRow';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { ReplyArrow } from '#/design/icons/ReplyArrow';
import { ReportIcon } from '#/design/icons/ReportIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import type { CommentReply } from './records';

/** So much of a comment tells which one it is. */
const READ_ALOUD = 60;

interface CommentSwipeableRowProps {
  entry: CommentReply;
  /** One's own can be deleted, others' answered and reported. */
  isOwn: boolean;
  onReply: () => void;
  onReport: () => void;
  onDelete: () => void;
  children: ReactNode;
}

export function CommentSwipeableRow({
  entry,
  isOwn,
  onReply,
  onReport,
  onDelete,
  children,
}: CommentSwipeableRowProps) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const actions: SwipeAction[] = isOwn
    ? [{ Icon: DeleteIcon, label: t('comments.delete'), act: onDelete }]
    : [
        { Icon: ReplyArrow, label: t('comments.reply'), act: onReply },
        { Icon: ReportIcon, iconSize: 18, label: t('postMenu.report'), act: onReport },
      ];

  return (
    <SwipeableRow
      name={`${entry.username}: ${entry.comment.slice(0, READ_ALOUD)}`}
      actions={actions}
      actionsStyle={styles.actions}
      actionStyle={styles.action}
    >
      <View style={{ backgroundColor: colors.surface }}>{children}</View>
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  actions: { gap: spacing.s1, paddingLeft: spacing.s1, paddingVertical: spacing.s1 },
  action: { width: 48, borderRadius: radius.r4 },
});
