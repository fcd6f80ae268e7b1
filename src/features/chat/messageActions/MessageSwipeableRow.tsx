import { type ReactNode, useRef } from 'react';
import { StyleSheet } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useHaptics } from '#/core/haptics/useHaptics';
import { IconButton } from '#/design/components/IconButton';
import { ReplyIcon } from '#/design/icons/ReplyIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing } from '#/design/tokens';
import { forgetPress } from '#/platform/forgetPress';

interface MessageSwipeableRowProps {
  /** Left out, the message can't be answered, and stays where it is. */
  onReply?: () => void;
  children: ReactNode;
}

/** Dragged to either side, a message is answered, and springs back. */
export function MessageSwipeableRow({ onReply, children }: MessageSwipeableRowProps) {
  const row = useRef<SwipeableMethods>(null);
  const { lightImpact } = useHaptics();
  const reply = () => {
    lightImpact();
    onReply?.();
    row.current?.close();
  };

  return (
    <ReanimatedSwipeable
      ref={row}
      enabled={onReply !== undefined}
      friction={2}
      leftThreshold={THRESHOLD}
      rightThreshold={THRESHOLD}
      overshootLeft={false}
      overshootRight={false}
      onSwipeableOpenStartDrag={forgetPress}
      onSwipeableWillOpen={reply}
      containerStyle={styles.container}
      renderLeftActions={(progress) => <SwipeActionIcon side="left" progress={progress} onPress={reply} />}
      renderRightActions={(progress) => <SwipeActionIcon side="right" progress={progress} onPress={reply} />}
    >
      {children}
    </ReanimatedSwipeable>
  );
}

interface SwipeActionIconProps {
  side: 'left' | 'right';
  /** How far the row is open, from 0 to 1. */
  progress: SharedValue<number>;
  onPress: () => void;
}

/** Grows as the message moves away from it. */
function SwipeActionIcon({ side, progress, onPress }: SwipeActionIconProps) {
  const { theme, isDark } = useTheme();
  const grown = useAnimatedStyle(() => {
    const open = Math.min(Math.max(progress.get(), 0), 1);
    return { opacity: open > 0.05 ? 1 : 0, transform: [{ scale: 0.6 + 0.4 * open }] };
  });
  return (
    // Unseen while the row is closed. There, a long press offers the same.
    <Animated.View aria-hidden style={[styles.panel, side === 'left' ? styles.left : styles.right, grown]}>
      <IconButton
        Icon={ReplyIcon}
        label="Swipe to reply"
        size={16}
        color={theme.colors.textPrimary}
        circle={32}
        testID={`swipe-reply-${side}`}
        tabIndex={-1}
        style={{ backgroundColor: isDark ? palette.black700 : palette.white300 }}
        onPress={onPress}
      />
    </Animated.View>
  );
}

/** In points that the message moves. */
const THRESHOLD = 35;

const styles = StyleSheet.create({
  // Reactions hang out of the last message.
  container: { overflow: 'visible' },
  panel: { width: 48, alignItems: 'center', justifyContent: 'center' },
  left: { paddingLeft: spacing.s2 },
  right: { paddingRight: spacing.s2 },
});
