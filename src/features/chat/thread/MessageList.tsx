import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type Ref, type RefObject, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useHaptics } from '#/core/haptics/useHaptics';
import { artistPicture } from '#/core/images/artistPicture';
import { useAnnouncement } from '#/design/components/Announcement';
import { spacing } from '#/design/tokens';
import { useIsKeyboardVisible } from '#/design/useIsKeyboardVisible';
import { CHAT_DEFAULT_MEDIA_TEXT, CHAT_SENDER, type ChatMessage } from '../records';
import { MessageRow, type MessageRowActions } from './MessageRow';
import { type ThreadRow, toThreadRows } from './threadRows';
import type { Peer } from './usePeer';

export interface MessageListHandle {
  /** Shows when it was written, too. */
  jumpTo: (messageId: string) => void;
}

interface MessageListProps extends MessageRowActions {
  ref: Ref<MessageListHandle>;
  messages: ChatMessage[];
  peer: Peer;
  /** The message that is drawn by itself, above the thread. */
  focusedId?: string;
}

/**
 * Stands at the newest message, and stays there when others come, unless somebody reads further up. What they write
 * themselves brings them back to the end.
 */
export function MessageList({ ref, messages, peer, focusedId, ...actions }: MessageListProps) {
  const { lightImpact } = useHaptics();
  const isKeyboardVisible = useIsKeyboardVisible();
  const list = useRef<FlashListRef<ThreadRow>>(null);
  const [shownTimeOf, setShownTimeOf] = useState<string | null>(null);
  const [start, setStart] = useState<{ index: number; jumps: number } | null>(null);
  const artistAvatar = artistPicture(peer.avatar);
  const rows = toThreadRows(messages);
  const newest = rows.at(-1);
  const justWritten = newest?.message.outgoing?.messageId;
  useSayArrivals(messages, peer);
  const isNewestTimeShown = newest !== undefined && newest.key === shownTimeOf;

  useEndWhen(list, isKeyboardVisible);
  useEndWhen(list, justWritten);
  useEndWhen(list, isNewestTimeShown);

  useImperativeHandle(ref, () => ({
    jumpTo(messageId) {
      const index = rows.findIndex(({ message }) => message.id === messageId);
      const row = rows[index];
      if (!row) return;
      setShownTimeOf(row.key);
      // The one before stands above it. A list that has once been at its end would move on to there.
      setStart({ index: Math.max(index - 1, 0), jumps: (start?.jumps ?? 0) + 1 });
    },
  }));

  const toggleTime = (key: string) => {
    lightImpact();
    setShownTimeOf((shown) => (shown === key ? null : key));
  };

  return (
    <FlashList
      key={start?.jumps}
      ref={list}
      data={rows}
      initialScrollIndex={start?.index}
      extraData={[shownTimeOf, peer, focusedId]}
      keyExtractor={({ key }) => key}
      getItemType={({ message }) => `${message.sender} ${message.media?.type}`}
      maintainVisibleContentPosition={{
        startRenderingFromBottom: true,
        autoscrollToBottomThreshold: 0.2,
      }}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      renderItem={({ item }) => (
        <MessageRow
          {...actions}
          row={item}
          artistName={peer.name}
          artistAvatar={artistAvatar}
          isFocused={item.message.id === focusedId}
          isActiveTime={item.key === shownTimeOf}
          onToggleTime={() => toggleTime(item.key)}
        />
      )}
    />
  );
}

/** Says what the other one writes from now on. One's own messages between change nothing: they may be taken back. */
function useSayArrivals(messages: ChatMessage[], peer: Peer): void {
  const newest = messages.findLast(({ sender }) => sender === CHAT_SENDER.ARTIST);
  const [newestAtFirst] = useState(newest?.id);
  const isArrival = newest && !newest.isUnsent && newest.id !== newestAtFirst;
  useAnnouncement(isArrival ? `${peer.name}: ${newest.text || CHAT_DEFAULT_MEDIA_TEXT}` : null, newest?.id);
}

/** Scrolls there each time that there is a new reason. */
function useEndWhen(list: RefObject<FlashListRef<ThreadRow> | null>, reason: unknown): void {
  useEffect(() => {
    if (reason) void list.current?.scrollToEnd({ animated: true });
  }, [list, reason]);
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.s4 },
});
