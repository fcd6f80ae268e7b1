import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { messageOf } from '#/core/api/messageOf';
import { formatActiveStatus } from '#/core/dates/relativeTime';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { ErrorToast } from '#/design/components/ErrorToast';
import { useMiniPlayerContentInset } from '#/design/miniPlayerInset';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { useIsKeyboardVisible } from '#/design/useIsKeyboardVisible';
import { discardMessage } from '../sendMessage';
import { useConversations } from '../useConversations';
import { useMessages } from '../useMessages';
import { lastActiveAt } from './activeStatus';
import { ComposeBar } from './ComposeBar';
import { createComposer } from './composer';
import { Header } from './Header';
import { MessageList } from './MessageList';
import type { ThreadRow } from './threadRows';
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
  const list = useRef<FlashListRef<ThreadRow>>(null);
  const messages = useMessages(conversationId);
  const conversation = useConversations()?.find(({ id }) => id === conversationId);
  const bottomInset = useComposeInset();
  useReadMarks(conversationId, messages, isOnShow);

  const [failure, setFailure] = useState('');
  const [composer] = useState(() =>
    createComposer({
      conversationId,
      onOutOfMessages,
      onFailure: (error) => setFailure(messageOf(error)),
    }),
  );
  useEffect(() => composer.open(), [composer]);

  return (
    <AboveKeyboard style={[styles.screen, { backgroundColor: colors.background }]}>
      <Header
        peer={peer}
        activeStatus={formatActiveStatus(lastActiveAt(messages, conversation, peer.id), t)}
        onBack={onBack}
      />
      <MessageList
        listRef={list}
        messages={messages}
        peer={peer}
        onSendAgain={composer.sendAgain}
        onDiscard={({ outgoing }) => outgoing && discardMessage(conversationId, outgoing.messageId)}
      />
      <ComposeBar
        composer={composer}
        artistName={peer.name}
        bottomInset={bottomInset}
        isDisabled={isSendDisabled}
        onDisabledPress={onDisabledSendPress}
      />
      <ErrorToast
        visible={failure !== ''}
        message={failure}
        bottomOffset={bottomInset + COMPOSE_BAR_HEIGHT}
        onDismiss={() => setFailure('')}
      />
    </AboveKeyboard>
  );
}

/** With one line in it, and a little room above: notices hide nothing that is being typed. */
const COMPOSE_BAR_HEIGHT = 56;

function useComposeInset(): number {
  const { bottom } = useSafeAreaInsets();
  const playerInset = useMiniPlayerContentInset();
  return useIsKeyboardVisible() ? spacing.s2 : Math.max(bottom, spacing.s2_5) + playerInset;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
