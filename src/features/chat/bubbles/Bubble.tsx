import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { ImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { ForwardIcon } from '#/design/icons/ForwardIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing, stroke } from '#/design/tokens';
import { contextMenu } from '#/platform/contextMenu';
import { measureView, type ViewFrame } from '#/platform/measureView';
import { nameAndRest } from '#/platform/readAloud';
import { CHAT_MEDIA_TYPES, CHAT_SENDER, type ChatMessage } from '../records';
import { AudioBubble } from './AudioBubble';
import { ReplyQuote } from './ReplyQuote';
import { getReplyPreviewText, getUnsentNotice } from './replyPreview';
import { SharedPostCard } from './SharedPostCard';
import { LONG_PRESS_MS, VisualMedia } from './VisualMedia';

/** Where a bubble stands in the window. */
export type BubbleFrame = ViewFrame;

interface BubbleProps {
  message: ChatMessage;
  artistName?: string;
  /** Left out, no picture stands beside the other one's messages. */
  artistAvatar?: ImageSource;
  isLastInArtistGroup?: boolean;
  /** Its time is shown: it is drawn darker. */
  isActiveTime?: boolean;
  /** Keeps its place, unseen. */
  dimmed?: boolean;
  /** For a copy that is as wide as the original. */
  lockedWidth?: number;
  onToggleTime?: () => void;
  onLongPress?: (frame: BubbleFrame) => void;
  /** The button beside pictures and recordings. */
  onShare?: () => void;
}

/** One message. */
export function Bubble({
  message,
  artistName,
  artistAvatar,
  isLastInArtistGroup = true,
  isActiveTime = false,
  dimmed = false,
  lockedWidth,
  onToggleTime,
  onLongPress,
  onShare,
}: BubbleProps) {
  const t = useTranslation('Chats');
  const look = useBubbleLook(message, isActiveTime);
  const bubble = useRef<View>(null);
  const isOwn = message.sender === CHAT_SENDER.USER;
  const { media, text, reaction, isUnsent } = message;
  const name = artistName || t('thread.messageActions.artistFallback');

  const openActions = onLongPress && !isUnsent ? () => measureView(bubble.current, onLongPress) : undefined;
  const menu = openActions && contextMenu(t('thread.messageActions.open'), openActions);
  const author = isOwn ? t('thread.messageActions.you') : name;
  const answered =
    message.replyTo &&
    `${t('thread.messageActions.replying')}: ${getReplyPreviewText(message.replyTo, artistName, t)}`;
  const isMediaOnly = isOnlyVisual(message);
  const shareButton = media && !isUnsent && onShare && <ShareButton onPress={onShare} />;

  const isPressable = !isUnsent && !isMediaOnly && Boolean(onToggleTime || openActions);
  const content = isUnsent ? (
    <Text variant="p2" color={look.color}>
      {getUnsentNotice(message.sender, artistName, t)}
    </Text>
  ) : (
    <>
      {message.replyTo && (
        <ReplyQuote quote={message.replyTo} isOwn={isOwn} artistName={artistName} color={look.color} />
      )}
      {media?.post ? (
        <SharedPostCard post={media.post} color={look.color} />
      ) : media?.type === CHAT_MEDIA_TYPES.AUDIO ? (
        <AudioBubble media={media} color={look.color} />
      ) : (
        media && <VisualMedia media={media} onLongPress={openActions} />
      )}
      {text ? (
        <Text color={look.color} style={styles.text}>
          {text}
        </Text>
      ) : null}
    </>
  );

  return (
    <View
      style={[
        styles.row,
        isOwn && styles.ownRow,
        reaction && styles.withReaction,
        dimmed && styles.dimmed,
        lockedWidth !== undefined && { width: lockedWidth },
      ]}
    >
      {!isOwn && artistAvatar && (
        <View style={styles.avatarPlace}>
          {isLastInArtistGroup && (
            <Picture
              source={artistAvatar}
              accessibilityLabel={artistName ? `${artistName} avatar` : 'Artist avatar'}
              style={styles.avatar}
            />
          )}
        </View>
      )}
      {isOwn && shareButton}
      <View
        ref={bubble}
        collapsable={false}
        {...(media && { role: 'group', ...nameAndRest(author, reaction) })}
        {...menu}
        style={lockedWidth === undefined ? styles.wrapper : styles.locked}
      >
        {isPressable ? (
          <Pressable
            // What lies in it can be pressed by itself, and a button in a button reaches nobody.
            accessible={!media}
            accessibilityRole={media ? undefined : 'button'}
            {...(!media && nameAndRest(`${author}: ${text ?? ''}`, answered, reaction))}
            {...menu}
            delayLongPress={LONG_PRESS_MS}
            onPress={onToggleTime}
            onLongPress={openActions}
            style={[styles.bubble, look.bubble]}
          >
            {content}
          </Pressable>
        ) : (
          <View style={[styles.bubble, isMediaOnly ? styles.bare : look.bubble]}>{content}</View>
        )}
        {reaction && !isUnsent && (
          <Text
            aria-hidden
            numberOfLines={1}
            style={[styles.reaction, isOwn ? styles.ownReaction : styles.othersReaction]}
          >
            {reaction}
          </Text>
        )}
      </View>
      {!isOwn && shareButton}
    </View>
  );
}

function ShareButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation('Chats');
  const { theme, isDark } = useTheme();
  const { colors } = theme;
  return (
    <IconButton
      Icon={ForwardIcon}
      label={t('thread.messageActions.forward')}
      size={18}
      circle={36}
      testID="message-share-button"
      style={{ backgroundColor: isDark ? colors.backgroundTertiary : colors.backgroundSecondary }}
      onPress={onPress}
    />
  );
}

/** Pictures and videos without words need no bubble around them. */
function isOnlyVisual({ text, media, isUnsent }: ChatMessage): boolean {
  return !text && !isUnsent && media !== undefined && !media.post && media.type !== CHAT_MEDIA_TYPES.AUDIO;
}

function useBubbleLook({ sender, isUnsent }: ChatMessage, isActiveTime: boolean) {
  const { isDark } = useTheme();
  if (isUnsent) {
    const [backgroundColor, borderColor, color] = isDark
      ? [palette.whiteAlpha5, palette.whiteAlpha22, palette.black300]
      : [palette.blackAlpha5, palette.blackAlpha24, palette.black500];
    return { color, bubble: { backgroundColor, borderColor, borderWidth: stroke.s2 } };
  }
  if (sender === CHAT_SENDER.USER) {
    const backgroundColor = isActiveTime ? palette.orange800 : palette.orange700;
    return { color: palette.white100, bubble: { backgroundColor } };
  }
  const [usual, active] = isDark ? [palette.black700, '#44444C'] : ['#EDEDF0', '#DCDCE1'];
  return {
    color: isDark ? palette.white100 : palette.black900,
    bubble: { backgroundColor: isActiveTime ? active : usual },
  };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.s2 },
  ownRow: { justifyContent: 'flex-end' },
  withReaction: { paddingBottom: spacing.s2_5 },
  dimmed: { opacity: 0, pointerEvents: 'none' },
  avatarPlace: { width: 32 },
  avatar: { width: 32, height: 32, borderRadius: radius.full },
  wrapper: { maxWidth: '78%', flexShrink: 1 },
  locked: { width: '100%' },
  bubble: { borderRadius: radius.r7, paddingHorizontal: spacing.s3_5, paddingVertical: spacing.s2 },
  bare: { paddingHorizontal: 0, paddingVertical: 0 },
  // A long word or address breaks.
  text: { flexShrink: 1 },
  // Room for one emoji in the largest text, whatever somebody has managed to store.
  reaction: { position: 'absolute', bottom: -8, maxWidth: 48, fontSize: 16, lineHeight: 20 },
  ownReaction: { right: 2 },
  othersReaction: { left: 2 },
});
