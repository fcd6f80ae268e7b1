import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useHaptics } from '#/core/haptics/useHaptics';
import { artistPicture } from '#/core/images/artistPicture';
import { spacing } from '#/design/tokens';
import { useIsKeyboardVisible } from '#/design/useIsKeyboardVisible';
import type { ChatMessage } from '../records';
import { MessageRow } from './MessageRow';
import { type ThreadRow, toThreadRows } from './threadRows';
import type { Peer } from './usePeer';

interface MessageListProps {
  listRef: RefObject<FlashListRef<ThreadRow> | null>;
  messages: ChatMessage[];
  peer: Peer;
  onSendAgain: (message: ChatMessage) => void;
  onDiscard: (message: ChatMessage) => void;
}

/** Stands at the newest message, and stays there when others come, unless somebody reads further up. */
export function MessageList({ listRef, messages, peer, onSendAgain, onDiscard }: MessageListProps) {
  const { lightImpact } = useHaptics();
  const isKeyboardVisible = useIsKeyboardVisible();
  const [shownTimeOf, setShownTimeOf] = useState<string | null>(null);
  const artistAvatar = artistPicture(peer.avatar);

  useEffect(() => {
    if (isKeyboardVisible) void listRef.current?.scrollToEnd({ animated: true });
  }, [isKeyboardVisible, listRef]);

  const toggleTime = (key: string) => {
    lightImpact();
    setShownTimeOf((shown) => (shown === key ? null : key));
  };

  return (
    <FlashList
      ref={listRef}
      data={toThreadRows(messages)}
      extraData={[shownTimeOf, peer]}
      keyExtractor={({ key }) => key}
      getItemType={({ message }) => `${message.sender} ${message.media?.type}`}
      maintainVisibleContentPosition={{ startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.2 }}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      renderItem={({ item }) => (
        <MessageRow
          row={item}
          artistName={peer.name}
          artistAvatar={artistAvatar}
          isActiveTime={item.key === shownTimeOf}
          onToggleTime={() => toggleTime(item.key)}
          onSendAgain={onSendAgain}
          onDiscard={onDiscard}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s3 },
});
