/*
 * Draws one message of the thread with the day above it, its time below it when asked for, and at
 * the foot either the choices for a failed message or the mark that says how far it has come.
 * MessageRow reads the sender, isUnsent and outgoing to decide which gestures the bubble and the
 * swipe wrapper get; a gesture that isn't allowed gets undefined in place of a handler. Its place
 * among its neighbours comes ready in ThreadRow, and whether the time shows is decided by the
 * parent, so nothing here keeps state.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { formatChatDayLabel, formatMessageTime } from '#/core/dates/chatTimes';
import { useByTheClock } from '#/core/dates/clock';
import type { ImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { Bubble, type BubbleFrame } from '../bubbles/Bubble';
import { MessageSwipeableRow } from '../messageActions/MessageSwipeableRow';
import { CHAT_SENDER, type ChatMessage } from '../records';
import type { ThreadRow } from './threadRows';

/**
 * Each takes the message, so one set of handlers serves all rows, and MessageRow binds them to its
 * own message. The first three are bound only without outgoing and isUnsent, the last two only
 * when outgoing.progress is 'failed', so a row never offers both groups.
 */
export interface MessageRowActions {
  onOpenActions: (message: ChatMessage, frame: BubbleFrame) => void;
  onReply: (message: ChatMessage) => void;
  onForward: (message: ChatMessage) => void;
  onSendAgain: (message: ChatMessage) => void;
  onDiscard: (message: ChatMessage) => void;
}

interface MessageRowProps extends MessageRowActions {
  row: ThreadRow;
  artistName: string;
  artistAvatar: ImageSource;
  /**
   * Dims the bubble and takes away the swipe to reply, while long press and sharing stay as they
   * are.
   */
  isFocused: boolean;
  /**
   * Not picked out by name in MessageRow, so it reaches the bubble within look, as well as
   * deciding here whether the time is drawn.
   */
  isActiveTime: boolean;
  onToggleTime: () => void;
}

/** A message with what stands around it: the day, the time, and how far it has come. */
export function MessageRow({
  row,
  isFocused,
  onToggleTime,
  onOpenActions,
  onReply,
  onForward,
  onSendAgain,
  onDiscard,
  ...look
}: MessageRowProps) {
  const { colors } = useTheme().theme;
  const { message, isFirstOfDay, gapAbove, gapBelow } = row;
  const isOwn = message.sender === CHAT_SENDER.USER;
  // Only 'failed' brings up the choices. Any other progress falls through to the mark, which stays
  // blank while outgoing is set.
  const hasFailed = message.outgoing?.progress === 'failed';
  // Nothing can be done yet with a message that only this phone has.
  const isThere = !message.isUnsent && !message.outgoing;

  // An unsent message shows no time even when it is the active one. A createdAtMs that is missing
  // or 0 goes to the formatter as undefined, not as a date in 1970. The choices for a failed
  // message stand under it wherever it is in the thread, but the mark only under the last row.
  return (
    <View style={{ paddingTop: gapAbove, paddingBottom: gapBelow }}>
      {isFirstOfDay && <Day createdAtMs={message.createdAtMs} />}
      <MessageSwipeableRow onReply={isThere && !isFocused ? () => onReply(message) : undefined}>
        <Bubble
          {...look}
          message={message}
          isLastInArtistGroup={row.isLastInArtistGroup}
          dimmed={isFocused}
          onToggleTime={onToggleTime}
          onLongPress={isThere ? (frame) => onOpenActions(message, frame) : undefined}
          onShare={isThere ? () => onForward(message) : undefined}
        />
      </MessageSwipeableRow>
      {look.isActiveTime && !message.isUnsent && (
        <Animated.View entering={FadeIn.duration(200)} exiting={FadeOut.duration(150)}>
          <Text
            variant="infoText"
            color={colors.textSecondary}
            align={isOwn ? 'right' : 'left'}
            style={!isOwn && styles.othersTime}
          >
            {formatMessageTime(message.createdAtMs ? new Date(message.createdAtMs) : undefined)}
          </Text>
        </Animated.View>
      )}
      {hasFailed ? (
        <NotSent onSendAgain={() => onSendAgain(message)} onDiscard={() => onDiscard(message)} />
      ) : (
        row.isLastInUserGroup && <SeenMark message={message} />
      )}
    </View>
  );
}

function Day({ createdAtMs }: Pick<ChatMessage, 'createdAtMs'>) {
  const { colors } = useTheme().theme;
  const day = useByTheClock(() => formatChatDayLabel(createdAtMs));
  return (
    <Text variant="p2" align="center" color={colors.textSecondary} style={styles.day}>
      {day}
    </Text>
  );
}

/** Nothing yet while the message is on its way. */
function SeenMark({ message: { outgoing, seen } }: { message: ChatMessage }) {
  // The order of the cases matters: outgoing wins over seen. Its single space keeps the line's
  // height, so the row doesn't grow when the mark takes its place.
  const t = useTranslation('Chats.thread');
  const { colors } = useTheme().theme;
  return (
    <Text variant="infoText" align="right" color={colors.textSecondary} style={styles.mark}>
      {outgoing ? ' ' : seen ? 'Seen ✓✓' : `${t('sent')} ✓`}
    </Text>
  );
}

/**
 * Both come already bound to the message, so NotSent needs to know nothing of it.
 */
interface NotSentProps {
  onSendAgain: () => void;
  onDiscard: () => void;
}

function NotSent({ onSendAgain, onDiscard }: NotSentProps) {
  const t = useTranslation('Chats.thread');
  const { colors } = useTheme().theme;
  return (
    <View style={styles.notSent}>
      <Text variant="p2" color={colors.error}>
        {t('notSent')}
      </Text>
      <Pressable accessibilityRole="button" hitSlop={spacing.s2} onPress={onSendAgain}>
        <Text variant="p2SemiBold">{t('sendAgain')}</Text>
      </Pressable>
      <Pressable accessibilityRole="button" hitSlop={spacing.s2} onPress={onDiscard}>
        <Text variant="p2SemiBold">{t('remove')}</Text>
      </Pressable>
    </View>
  );
}

/**
 * The row for a failed message wraps, so long translations move to another line instead of being
 * squeezed. Its gap is set between columns only.
 */
const styles = StyleSheet.create({
  day: { paddingVertical: spacing.s2 },
  // Under the bubble, beside which the picture stands.
  othersTime: { marginLeft: 40 },
  mark: { fontSize: 11 },
  notSent: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: spacing.s4,
    paddingVertical: spacing.s1,
  },
});
