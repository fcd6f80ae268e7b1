import type BottomSheet from '@gorhom/bottom-sheet';
import { useRouter } from 'expo-router';
import { type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericBottomSheet } from '#/design/components/GenericBottomSheet';
import { Text } from '#/design/components/Text';
import { TryAgain } from '#/design/components/TryAgain';
import { ChevronDown } from '#/design/icons/ChevronDown';
import { openBottomSheet } from '#/design/playerCover';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';
import { useBottomSheetTransition } from '#/design/useBottomSheetTransition';
import { navigateProfileByRole, type ProfileSheetUser } from '#/features/people/openPerson';
import { UserProfileSheets, type UserProfileSheetsHandle } from '../personSheets/UserProfileSheets';
import { ReportBottomSheet } from '../reports/ReportBottomSheet';
import { CommentComposer } from './CommentComposer';
import { CommentItem } from './CommentItem';
import type { CommentedContent } from './records';
import { useComments } from './useComments';

export interface CommentsController {
  open: (content: CommentedContent) => void;
  close: () => void;
  /** Leaves it open while there is text that hasn't been sent. */
  closeUnlessWriting: () => void;
}

interface CommentsBottomSheetProps {
  /** Opens the sheet for whatever is to be read. One sheet serves a whole screen. */
  controllerRef: Ref<CommentsController>;
  /** Told when the sheet has closed. */
  onClose?: () => void;
}

/**
 * What people say about something, and a field to join in. Numbers outside follow by themselves where they come from
 * `useCommentCount`.
 */
export function CommentsBottomSheet({ controllerRef, onClose }: CommentsBottomSheetProps) {
  const { colors } = useTheme().theme;
  const sheet = useRef<BottomSheet>(null);
  const report = useRef<BottomSheet>(null);
  const people = useRef<UserProfileSheetsHandle>(null);
  const { transitionTo, completeTransition } = useBottomSheetTransition();
  const [content, setContent] = useState<CommentedContent | null>(null);
  const [reportedId, setReportedId] = useState<string>();
  // Most screens never open it. It opens by itself when it is made.
  const [isMade, setIsMade] = useState(false);
  const isWriting = useRef(false);

  useImperativeHandle(controllerRef, () => ({
    open: (opened) => {
      setContent(opened);
      setIsMade(true);
      void openBottomSheet(sheet);
    },
    close: () => sheet.current?.close(),
    closeUnlessWriting: () => {
      if (!isWriting.current) sheet.current?.close();
    },
  }));

  const { height } = useWindowDimensions();
  if (!isMade) return null;

  return (
    <>
      <GenericBottomSheet
        bottomSheetRef={sheet}
        snapPoints={[getCommentsSheetHeight(height)]}
        startIndex={0}
        enablePanDownToClose
        // The list scrolls; the sheet is pulled by its handle.
        enableContentPanningGesture={false}
        backgroundColor={colors.background}
        handleIndicatorColor={colors.inputBorder}
        onClose={() => {
          setContent(null);
          onClose?.();
          completeTransition();
        }}
      >
        {content && (
          <Comments
            key={`${content.type} ${content.contentId}`}
            content={content}
            sheet={sheet}
            openUserSheet={(user) => people.current?.open(user)}
            onWritingChange={(isNowWriting) => {
              isWriting.current = isNowWriting;
            }}
            onReport={(id) => {
              setReportedId(id);
              transitionTo(sheet, report);
            }}
          />
        )}
      </GenericBottomSheet>
      <ReportBottomSheet bottomSheetRef={report} contentId={reportedId} />
      <UserProfileSheets ref={people} />
    </>
  );
}

const TALLEST_SHEET = 595;

export function getCommentsSheetHeight(screenHeight: number): number {
  return Math.min(TALLEST_SHEET, 0.9 * screenHeight - spacing.s6);
}

interface CommentsProps {
  content: CommentedContent;
  sheet: RefObject<BottomSheet | null>;
  openUserSheet: (user: ProfileSheetUser) => void;
  onWritingChange: (isWriting: boolean) => void;
  onReport: (id: string) => void;
}

function Comments({ content, sheet, openUserSheet, onWritingChange, onReport }: CommentsProps) {
  const { contentId, type } = content;
  const t = useTranslation('Feed');
  const router = useRouter();
  const thread = useComments(contentId, type);
  const { replyTarget, currentUser } = thread;
  const isKnown = !thread.isLoading && !thread.isError;

  const openAuthor = (author: ProfileSheetUser) => {
    // Below another screen it would keep the player hidden. A fan's sheet lies over it, and nothing typed is lost.
    if (author.artistId || author.brandId) sheet.current?.close();
    navigateProfileByRole(router, author, openUserSheet);
  };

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
            onClose={() => sheet.current?.close()}
          />
        }
        ListEmptyComponent={
          <NothingYet isError={thread.isError} isLoading={thread.isLoading} retry={thread.retry} />
        }
        renderItem={({ item }) => (
          <CommentItem
            comment={item}
            visibleReplies={thread.getVisibleReplies(item)}
            hiddenReplyCount={thread.getHiddenReplyCount(item)}
            canHideReplies={thread.canHideReplies(item)}
            isLoadingReplies={thread.isLoadingReplies(item)}
            currentUserProfileId={currentUser.profileId}
            onReply={thread.setReplyTarget}
            onViewMoreReplies={thread.expandReplies}
            onHideReplies={thread.collapseReplies}
            onUserPress={openAuthor}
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
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('close')}
        hitSlop={spacing.s2}
        onPress={onClose}
        style={[styles.close, { backgroundColor: colors.control }]}
      >
        <ChevronDown width={16} height={16} color={colors.textPrimary} />
      </Pressable>
      <Text variant="pSemiBold" role="heading" align="center" style={styles.title}>
        {title}
      </Text>
      <View style={styles.close} />
    </View>
  );
}

interface NothingYetProps {
  isError: boolean;
  isLoading: boolean;
  retry: () => void;
}

function NothingYet({ isError, isLoading, retry }: NothingYetProps) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  if (isLoading)
    return <ActivityIndicator size="small" color={colors.textPrimary} style={styles.nothingYet} />;
  if (!isError) return null;
  return (
    <TryAgain
      text={t('comments.loadError')}
      color={colors.textSecondary}
      retry={retry}
      style={styles.nothingYet}
    />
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
  close: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: radius.full },
  title: { flex: 1 },
  nothingYet: { paddingVertical: spacing.s8 },
});
