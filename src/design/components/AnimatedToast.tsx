import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useKeyboardCover } from '#/platform/keyboardCover';
import { AttentionIcon } from '../icons/AttentionIcon';
import { CheckIcon } from '../icons/CheckIcon';
import { useRoomAtFoot } from '../roomAtFoot';
import { useTheme } from '../theme/ThemeProvider';
import { palette, spacing, stroke } from '../tokens';
import { OnTop } from '../topLayer';
import { Announcement } from './Announcement';

export interface ToastProps {
  message: string;
  /** Called when the toast has slid out. */
  onDismiss: () => void;
  /** How long it stays up, in milliseconds. */
  duration?: number;
  /** For what it must leave free at the foot of its screen, such as a button. It keeps above all bars by itself. */
  bottomOffset?: number;
  tone?: 'error' | 'success';
}

const HIDDEN_BELOW = 80;
const ARRIVAL = { damping: 18, stiffness: 220, mass: 1 };
/** By then the spring has come to rest. */
const ARRIVAL_MS = 500;
const LEAVING_MS = 220;

/** It lies over its screen, open sheets and windows included, and above the keyboard. */
export function AnimatedToast(toast: ToastProps) {
  const roomAtFoot = useRoomAtFoot();
  return (
    <OnTop height={1003}>
      <Toast {...toast} roomAtFoot={roomAtFoot} />
    </OnTop>
  );
}

function Toast({
  message,
  onDismiss,
  duration = 3000,
  bottomOffset = spacing.s2,
  tone = 'error',
  roomAtFoot,
}: ToastProps & { roomAtFoot: number }) {
  const { colors } = useTheme().theme;
  const screen = useRef<View>(null);
  const keyboardCover = useKeyboardCover(screen);
  const below = useSharedValue(HIDDEN_BELOW);
  const moved = useAnimatedStyle(() => ({
    opacity: 1 - below.get() / HIDDEN_BELOW,
    transform: [{ translateY: below.get() }],
  }));
  const dismiss = useEffectEvent(onDismiss);

  // A new message gets its whole time; drawing the screen anew changes nothing.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the message starts the time again.
  useEffect(() => {
    below.set(withSpring(0, ARRIVAL));
    let timer = setTimeout(() => {
      below.set(withTiming(HIDDEN_BELOW, { duration: LEAVING_MS, easing: Easing.inOut(Easing.ease) }));
      timer = setTimeout(() => dismiss(), LEAVING_MS);
    }, ARRIVAL_MS + duration);

    return () => {
      clearTimeout(timer);
      cancelAnimation(below);
    };
  }, [message, duration, below]);

  const color = tone === 'success' ? palette.green200 : palette.red200;
  return (
    <View ref={screen} collapsable={false} style={styles.screen}>
      <Animated.View
        style={[
          styles.toast,
          { bottom: (keyboardCover || roomAtFoot) + bottomOffset, backgroundColor: colors.surface },
          moved,
        ]}
      >
        {tone === 'success' ? (
          <CheckIcon width={20} height={20} color={color} />
        ) : (
          <AttentionIcon width={16} height={16} color={color} />
        )}
        <Announcement variant="p2" color={color} style={styles.message}>
          {message}
        </Announcement>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  toast: {
    position: 'absolute',
    // What lies behind it can be pressed.
    pointerEvents: 'none',
    left: spacing.s3,
    right: spacing.s3,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 38,
    paddingHorizontal: spacing.s2_5,
    paddingVertical: spacing.s3,
    borderRadius: 3,
    borderWidth: stroke.s2,
    borderColor: palette.whiteAlpha10,
    shadowColor: palette.black900,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.15,
    shadowRadius: 8,
    elevation: 8,
  },
  message: { flex: 1 },
});
