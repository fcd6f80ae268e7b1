/*
 * Lays a copy of one message over the blurred or tinted thread, with a bar of reactions above the
 * actions of a menu in drawing order. getMessageActionFrame turns the bubble's place in the
 * thread, the window's size and the insets into the positions of all these parts. The only state
 * here is whether more reactions are shown. Every choice goes to the parent through callbacks, and
 * it is the parent that takes this window away.
 */
import { BlurView } from 'expo-blur';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { ANDROID_GLASS_BLUR_METHOD, type BlurTarget } from '#/design/glass/glassRules';
import { CopyIcon } from '#/design/icons/CopyIcon';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { ForwardIcon } from '#/design/icons/ForwardIcon';
import type { IconComponent } from '#/design/icons/iconProps';
import { PlusIcon } from '#/design/icons/PlusIcon';
import { ReplyIcon } from '#/design/icons/ReplyIcon';
import { ReportIcon } from '#/design/icons/ReportIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, shadows, spacing, stroke } from '#/design/tokens';
import { canBlurLive } from '#/platform/liveBlur';
import { chosen } from '#/platform/readAloud';
import { useWindowSize } from '#/platform/windowSize';
import { Bubble, type BubbleFrame } from '../bubbles/Bubble';
import { CHAT_SENDER, type ChatMessage } from '../records';
import { AVATAR_GAP, AVATAR_SIZE, getMessageActionFrame } from './messageActionFrame';

/**
 * These names are also the keys of the menu's texts, since the label is t(action). Renaming one
 * means renaming its text in each language.
 */
export type MessageAction = 'reply' | 'copy' | 'forward' | 'unsent' | 'report';

/**
 * The window is visible from its first render and has no flag to hide it, so the parent opens it
 * by mounting this component and closes it by unmounting.
 */
interface MessageActionsProps {
  /**
   * Its sender decides about the avatar and the last entry of the menu, and its reaction about
   * which emoji is marked as chosen.
   */
  message: ChatMessage;
  /** Where the message stands in the thread. */
  layout: BubbleFrame;
  artistName: string;
  /**
   * Drawn only beside a message that isn't the user's own, and centred on the bubble's height:
   * with a bubble at 100 that is 60 high, the middle of the picture is at 130.
   */
  artistAvatar: ImageSource;
  /** The thread, which is blurred. */
  blurTarget: BlurTarget;
  /**
   * Gets the tapped emoji, even if it is the one already chosen, so the parent decides what a
   * second tap means. Nothing here calls onClose after a reaction; closing is up to the parent
   * too.
   */
  onReact: (emoji: string) => void;
  /** Told when these actions have closed. */
  onAct: (action: MessageAction) => void;
  /**
   * Called on the system's request to close, on a tap beside the parts, and before onAct.
   */
  onClose: () => void;
}

/**
 * As a Record over the union, this doesn't compile until a newly added action has an icon.
 */
const ICONS: Record<MessageAction, IconComponent> = {
  reply: ReplyIcon,
  copy: CopyIcon,
  forward: ForwardIcon,
  unsent: DeleteIcon,
  report: ReportIcon,
};

/** A message by itself, with what can be done with it. */
export function MessageActions({
  message,
  layout,
  artistName,
  artistAvatar,
  blurTarget,
  onReact,
  onAct,
  onClose,
}: MessageActionsProps) {
  const t = useTranslation('Chats.thread.messageActions');
  const { isDark } = useTheme();
  const { width: screenWidth, height: screenHeight } = useWindowSize();
  const { top: topInset, bottom: bottomInset } = useSafeAreaInsets();
  // Passed into the frame's calculation instead of being used for the bar alone, because the frame
  // supplies both the list of reactions and the places of the parts around them.
  const [showMore, setShowMore] = useState(false);
  const isUser = message.sender === CHAT_SENDER.USER;
  const screen = { screenWidth, screenHeight, topInset, bottomInset };
  // Bubble, bar and menu take their places from this one result, so they move together when the
  // window's size or the insets change. The bubble's copy also keeps the width measured in the
  // thread.
  const frame = getMessageActionFrame({ layout, isUser, showMore, ...screen });
  const surface = isDark ? styles.darkSurface : styles.lightSurface;

  // Later siblings lie on top, so the order matters: blur, tint, the dismiss button over the whole
  // screen, then bubble, bar and menu. With the button placed last, it would catch the taps meant
  // for the bar and the menu. Blur, tint and the bubble's copy let touches through, so a tap on
  // the copy dismisses as well. The copy is also hidden from screen readers.
  return (
    <Window transparent visible animationType="fade" onRequestClose={onClose} accessibilityLabel={t('open')}>
      {canBlurLive && (
        <BlurView
          blurTarget={blurTarget}
          blurMethod={ANDROID_GLASS_BLUR_METHOD}
          intensity={35}
          tint={isDark ? 'dark' : 'light'}
          style={styles.behind}
        />
      )}
      <View style={[styles.behind, tintOf(isDark)]} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('dismiss')}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      {!isUser && (
        <Picture
          source={artistAvatar}
          style={[
            styles.avatar,
            {
              left: frame.bubbleLeft - AVATAR_SIZE - AVATAR_GAP,
              top: frame.bubbleTop + layout.height / 2 - AVATAR_SIZE / 2,
            },
          ]}
        />
      )}
      <View aria-hidden style={[styles.copy, { left: frame.bubbleLeft, top: frame.bubbleTop }]}>
        <Bubble message={message} artistName={artistName} lockedWidth={layout.width} />
      </View>
      <View
        style={[
          styles.floating,
          styles.bar,
          surface,
          { left: frame.barLeft, top: frame.barTop, width: frame.barWidth },
        ]}
      >
        {frame.reactions.map((emoji) => (
          <Pressable
            key={emoji}
            accessibilityRole="button"
            accessibilityLabel={t('reactWith', { emoji })}
            {...chosen(emoji === message.reaction)}
            hitSlop={ABOVE_AND_BELOW}
            onPress={() => onReact(emoji)}
            style={({ pressed }) => [
              styles.reaction,
              emoji === message.reaction && (isDark ? styles.chosenInDark : styles.chosen),
              pressed && { opacity: PRESSED_OPACITY },
            ]}
          >
            <Text maxFontSizeMultiplier={1} style={styles.emoji}>
              {emoji}
            </Text>
          </Pressable>
        ))}
        <IconButton
          label={t('moreReactions')}
          circle={28}
          isExpanded={showMore}
          style={isDark ? styles.chosenInDark : styles.chosen}
          onPress={() => setShowMore(!showMore)}
        >
          <PlusIcon width={12} height={12} iconColor={isDark ? palette.white100 : palette.black900} />
        </IconButton>
      </View>
      <View style={[styles.floating, styles.menu, surface, { left: frame.menuLeft, top: frame.menuTop }]}>
        {(['reply', 'copy', 'forward', isUser ? 'unsent' : 'report'] as const).map((action) => (
          <MenuItem
            key={action}
            label={t(action)}
            Icon={ICONS[action]}
            onPress={() => {
              // The order keeps what onAct's comment promises. Since onAct gets just the action's
              // name, the parent must still know which message was meant after its onClose has
              // run.
              onClose();
              onAct(action);
            }}
          />
        ))}
      </View>
    </Window>
  );
}

/** The reactions stand side by side. */
const ABOVE_AND_BELOW = { top: spacing.s2, bottom: spacing.s2 };

interface MenuItemProps {
  label: string;
  Icon: IconComponent;
  onPress: () => void;
}

/**
 * The row has a fixed height of 44, so the label stays on one line and grows with the system's
 * font size by 1.3 at most. The label takes the free width, which puts the icon at the far edge.
 */
function MenuItem({ label, Icon, onPress }: MenuItemProps) {
  const { isDark } = useTheme();
  const color = isDark ? palette.white100 : palette.black900;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.item, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <Text color={color} numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.label}>
        {label}
      </Text>
      <Icon width={18} height={18} color={color} />
    </Pressable>
  );
}

/** Over the blur. Where the system can't blur, it hides the thread by itself. */
function tintOf(isDark: boolean) {
  // The first colour of each pair lets the blurred thread shine through; the second is dense
  // enough to stand alone. In the dark that means an opacity of 0.45 with blur and 0.85 without.
  const colors = isDark
    ? (['rgba(10, 10, 14, 0.45)', 'rgba(10, 10, 14, 0.85)'] as const)
    : (['rgba(255, 255, 255, 0.35)', 'rgba(255, 255, 255, 0.9)'] as const);
  return { backgroundColor: colors[canBlurLive ? 0 : 1] };
}

/**
 * The bar wraps, so reactions that don't fit into the frame's width go on in another line. Each
 * reaction is a fixed circle of 32, which is why its emoji doesn't scale with the system's font
 * size.
 */
const styles = StyleSheet.create({
  behind: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  avatar: { position: 'absolute', width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: radius.full },
  copy: { position: 'absolute', pointerEvents: 'none' },
  floating: { position: 'absolute', borderWidth: stroke.s2, ...shadows.lg },
  darkSurface: { backgroundColor: 'rgba(38, 38, 44, 0.95)', borderColor: palette.whiteAlpha10 },
  lightSurface: { backgroundColor: 'rgba(255, 255, 255, 0.96)', borderColor: palette.blackAlpha10 },
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s1,
    paddingHorizontal: spacing.s3,
    paddingVertical: 7,
    borderRadius: 24,
  },
  reaction: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  chosen: { backgroundColor: palette.blackAlpha10 },
  chosenInDark: { backgroundColor: palette.whiteAlpha22 },
  emoji: { fontSize: 22, lineHeight: 28 },
  menu: { minWidth: 188, paddingVertical: spacing.s1, borderRadius: 16 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    height: 44,
    paddingHorizontal: spacing.s4,
  },
  label: { flex: 1 },
});
