import { BlurTargetView } from 'expo-blur';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useByTheClock } from '#/core/dates/clock';
import { formatActiveStatus } from '#/core/dates/relativeTime';
import { artistPicture } from '#/core/images/artistPicture';
import { InFront, useIsInFront } from '#/core/navigation/inFront';
import { showNotice } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { EarlyPressShield } from '#/design/components/EarlyPressShield';
import { Loader } from '#/design/components/Loader';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { useDialogFocus } from '#/platform/dialogFocus';
import { outOfReach } from '#/platform/outOfReach';
import { SendTo } from '../forwarding/SendTo';
import { MessageActions } from '../messageActions/MessageActions';
import { DirectMessageMoreOptions } from '../options/DirectMessageMoreOptions';
import { DirectMessageReportProblem } from '../options/DirectMessageReportProblem';
import type { ChatMessage } from '../records';
import { discardMessage } from '../sendMessage';
import { useConversations } from '../useConversations';
import { useMessages } from '../useMessages';
import { lastActiveAt } from './activeStatus';
import { ComposeBar } from './ComposeBar';
import { createComposer } from './composer';
import { Header } from './Header';
import { MessageList, type MessageListHandle } from './MessageList';
import { onUncoverThread } from './uncoverThread';
import { useMessageActions } from './useMessageActions';
import { useNoticesAboveBar } from './useNoticesAboveBar';
import type { Peer } from './usePeer';
import { useReadMarks } from './useReadMarks';

interface DirectMessageProps {
  conversationId: string;
  peer: Peer;
  isOnShow: boolean;
  isSendDisabled: boolean;
  onDisabledSendPress: () => void;
  /** The back end has refused a message for lack of credits. */
  onOutOfMessages: () => void;
  onBack: () => void;
}

/** What takes the thread's place for a while: what is typed there stays. */
type Cover = 'options' | { forwarded: ChatMessage };

/** The thread: what was written, and the bar to write more. */
export function DirectMessage({
  conversationId,
  peer,
  isOnShow,
  isSendDisabled,
  onDisabledSendPress,
  onOutOfMessages,
  onBack,
}: DirectMessageProps) {
  const t = useTranslation('Chats');
  const { colors } = useTheme().theme;
  const thread = useRef<View>(null);
  const list = useRef<MessageListHandle>(null);
  const { messages: known, isLoading } = useMessages(conversationId);
  const messages = known.filter(({ outgoing }) => outgoing?.progress !== 'returned');
  const conversation = useConversations()?.find(({ id }) => id === conversationId);
  const seenAt = lastActiveAt(messages, conversation, peer.id);
  const activeStatus = useByTheClock(() => formatActiveStatus(seenAt, t));
  const bottomInset = useComposeInset();
  const [cover, setCover] = useState<Cover | null>(null);
  const [reported, setReported] = useState<{ message?: ChatMessage } | null>(null);
  const [composer] = useState(() => createComposer({ conversationId, t, onOutOfMessages }));
  useEffect(() => composer.open(), [composer]);

  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront) return onUncoverThread(() => setCover(null));
  }, [isInFront]);

  useReadMarks(conversationId, messages, isOnShow && cover === null && reported === null);
  useNoticesAboveBar(composer, messages);

  const coverWith = (next: Cover) => {
    Keyboard.dismiss();
    setCover(next);
  };
  const reply = (message: ChatMessage) => {
    if (isSendDisabled) onDisabledSendPress();
    else composer.draft.setState({ replyingTo: message });
  };
  const forward = (message: ChatMessage) => coverWith({ forwarded: message });
  const actions = useMessageActions({
    conversationId,
    messages,
    onReply: reply,
    onForward: forward,
    onReport: (message) => setReported({ message }),
  });

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <BlurTargetView
        ref={thread}
        aria-hidden={cover !== null}
        // What Android's own view for this understands.
        importantForAccessibility={cover === null ? 'auto' : 'no-hide-descendants'}
        style={[styles.screen, { backgroundColor: colors.background }, cover !== null && outOfReach]}
      >
        <InFront when={cover === null}>
          <AboveKeyboard style={styles.screen}>
            <Header
              peer={peer}
              activeStatus={activeStatus}
              onBack={onBack}
              onOptionsPress={() => coverWith('options')}
            />
            {isLoading && <Loader fullScreen={messages.length === 0} style={styles.loader} />}
            {(!isLoading || messages.length > 0) && (
              <MessageList
                // What has been there before comes as a whole, and is no news.
                key={String(isLoading)}
                ref={list}
                messages={messages}
                peer={peer}
                focusedId={actions.focused?.message.id}
                onOpenActions={actions.open}
                onReply={reply}
                onForward={forward}
                onSendAgain={composer.sendAgain}
                onDiscard={({ outgoing }) => outgoing && discardMessage(conversationId, outgoing.messageId)}
              />
            )}
            <ComposeBar
              conversationId={conversationId}
              composer={composer}
              messages={messages}
              artistName={peer.name}
              bottomInset={bottomInset}
              isDisabled={isSendDisabled}
              onDisabledPress={onDisabledSendPress}
            />
          </AboveKeyboard>
        </InFront>
      </BlurTargetView>
      {actions.focused && (
        <MessageActions
          {...actions.focused}
          artistName={peer.name}
          artistAvatar={artistPicture(peer.avatar)}
          blurTarget={thread}
          onReact={actions.react}
          onAct={actions.act}
          onClose={actions.close}
        />
      )}
      {cover !== null && (
        <CoverView label={t(cover === 'options' ? 'thread.accessibility.options' : 'thread.sendTo.title')}>
          {cover === 'options' ? (
            <DirectMessageMoreOptions
              conversationId={conversationId}
              peer={peer}
              messages={messages}
              onBack={() => setCover(null)}
              onSelectSearchResult={(messageId) => {
                setCover(null);
                list.current?.jumpTo(messageId);
              }}
              onReportProblem={() => setReported({})}
              onDeleted={onBack}
            />
          ) : (
            <SendTo message={cover.forwarded} onBack={() => setCover(null)} onSent={() => setCover(null)} />
          )}
        </CoverView>
      )}
      {reported && (
        <DirectMessageReportProblem
          conversationId={conversationId}
          reportedProfileId={peer.id}
          message={reported.message}
          onClose={() => setReported(null)}
          onReportSuccess={() => {
            setReported(null);
            showNotice('Chats.reportProblemModal.reportSubmitted');
          }}
        />
      )}
      {/* The buttons of both headers stand in the same places. */}
      <EarlyPressShield key={cover === null ? 'thread' : 'cover'} />
    </View>
  );
}

/** What lies over the thread. The focus goes there, and then back to where it was. */
function CoverView({ label, children }: { label: string; children: ReactNode }) {
  const focus = useDialogFocus();
  return (
    <View ref={focus} role="group" accessibilityLabel={label} tabIndex={-1} style={StyleSheet.absoluteFill}>
      {children}
    </View>
  );
}

function useComposeInset(): number {
  return Math.max(useRoomAtFoot(), spacing.s2_5);
}

const styles = StyleSheet.create({
  loader: { paddingVertical: spacing.s4 },
  screen: { flex: 1 },
});
