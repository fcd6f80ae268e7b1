import { useRouter } from 'expo-router';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericBottomSheet } from '#/design/components/GenericBottomSheet';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { ChevronDown } from '#/design/icons/ChevronDown';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing, stroke } from '#/design/tokens';
import { navigateProfileByRole, type ProfileSheetUser } from '#/features/people/openPerson';
import { useWindowSize } from '#/platform/windowSize';
import { UserProfileSheets } from '../personSheets/UserProfileSheets';
import { ReportBottomSheet } from '../reports/ReportBottomSheet';
import { CommentComposer } from './CommentComposer';
import { CommentItem } from './CommentItem';
import { CommentsPending } from './CommentsPending';
import type { CommentedContent } from './records';
import { useComments } from './useComments';

interface CommentsBottomSheetProps {
  /** What the comments are about. The sheet is open while there is something; one serves a whole screen. */
  content: CommentedContent | null;
  onClose: () => void;
  /** Told whether there is text that hasn't been sent. */
  onWritingChange?: (isWriting: boolean) => void;
}

/**
 * What people say about something, and a field to join in. Numbers outside follow by themselves where they come from
 * `useCommentCount`.
 */
export function CommentsBottomSheet({ content, onClose, onWritingChange }: CommentsBottomSheetProps) {
  const t = useTranslation('Feed.albumDetail');
  const { colors } = useTheme().theme;
  const [person, setPerson] = useState<ProfileSheetUser | null>(null);
  const [reportedId, setReportedId] = useState<string | null>(null);
  const { height } = useWindowSize();

  return (
    <>
      <GenericBottomSheet
        label={t('comments')}
        isOpen={content !== null}
        onClose={onClose}
        snapPoints={[getCommentsSheetHeight(height)]}
        // The list scrolls; the sheet is pulled by its handle.
        enableContentPanningGesture={false}
        backgroundColor={colors.surface}
        handleIndicatorColor={colors.inputBorder}
      >
        {content && (
          <Comments
            key={`${content.type} ${content.contentId}`}
            content={content}
            onClose={onClose}
            openUserSheet={setPerson}
            onWritingChange={onWritingChange}
            onReport={setReportedId}
          />
        )}
      </GenericBottomSheet>
      <ReportBottomSheet
        isOpen={reportedId !== null}
        contentId={reportedId ?? undefined}
        onClose={() => setReportedId(null)}
      />
      <UserProfileSheets user={person} onClose={() => setPerson(null)} />
    </>
  );
}

const TALLEST_SHEET = 595;

export function getCommentsSheetHeight(screenHeight: number): number {
  return Math.min(TALLEST_SHEET, 0.9 * screenHeight - spacing.s6);
}

interface CommentsProps extends Pick<CommentsBottomSheetProps, 'onClose' | 'onWritingChange'> {
  content: CommentedContent;
  openUserSheet: (user: ProfileSheetUser) => void;
  onReport: (id: string) => void;
}

function Comments({ content, onClose, openUserSheet, onWritingChange, onReport }: CommentsProps) {
  const { contentId, type } = content;
  const t = useTranslation('Feed');
  const router = useRouter();
  const thread = useComments(contentId, type);
  const { replyTarget, currentUser } = thread;
  const isKnown = !thread.isLoading && !thread.isError;

  return (
    <>
      <FlatList
        data={thread.comments}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <Header
            title={isKnown ? t('comments.title', { count: thread.totalCount }) : t('albumDetail.comments')}
            onClose={onClose}
          />
        }
        ListFooterComponent={<CommentsPending thread={thread} />}
        renderItem={({ item }) => (
          <CommentItem
            comment={item}
            visibleReplies={thread.getVisibleReplies(item)}
            hiddenReplyCount={thread.getHiddenReplyCount(item)}
            canHideReplies={thread.canHideReplies(item)}
            isLoadingReplies={thread.isLoadingReplies(item)}
            isDeleting={thread.isDeleting}
            currentUser={currentUser}
            onReply={thread.setReplyTarget}
            onViewMoreReplies={thread.expandReplies}
            onHideReplies={thread.collapseReplies}
            onUserPress={(author) => navigateProfileByRole(router, author, openUserSheet)}
            onDeleteComment={thread.deleteComment}
            onDeleteReply={thread.deleteReply}
            onReport={onReport}
          />
        )}
      />
      <CommentComposer
        avatar={currentUser.avatar}
        placeholder={
          replyTarget
            ? t('comments.replyPlaceholder', { username: replyTarget.username })
            : t('comments.addComment')
        }
        answers={replyTarget}
        draft={thread.draft}
        onSubmit={thread.addComment}
        onWritingChange={onWritingChange}
      />
    </>
  );
}

function Header({ title, onClose }: { title: string; onClose: () => void }) {
  const t = useTranslation('Feed.comments');
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.header, { borderColor: colors.line }]}>
      <IconButton
        Icon={ChevronDown}
        label={t('close')}
        size={16}
        look="round"
        circle={28}
        onPress={onClose}
      />
      <Text variant="pSemiBold" role="heading" align="center" style={styles.title}>
        {title}
      </Text>
      <View style={{ width: 28 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s4 },
  header: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: stroke.s2,
    marginBottom: spacing.s2,
  },
  title: { flex: 1 },
});
