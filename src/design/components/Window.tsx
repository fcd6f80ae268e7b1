import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { useDialogFocus } from '#/platform/dialogFocus';
import { useKeepNoticesAbove } from '../noticePlace';
import { useTheme } from '../theme/ThemeProvider';
import { OnTop, WithTopLayer } from '../topLayer';
import { useReduceMotion } from '../useReduceMotion';
import { Fallible } from './Fallible';
import { ScreenStatusBar } from './ScreenStatusBar';

interface WindowProps extends Omit<ContentProps, 'isLeaving' | 'onLeave'> {
  visible?: boolean;
  /** Going back asks for it. */
  onRequestClose: () => void;
  /** Told when it has gone. */
  onDismiss?: () => void;
}

/**
 * Fills its screen and belongs to it: a screen that is opened later covers it, and on the way back it is there as it
 * was. Its own sheets and windows stay inside it.
 */
export function Window({ visible = true, onRequestClose, onDismiss, ...rest }: WindowProps) {
  const content = { ...rest, animationType: useReduceMotion() ? undefined : rest.animationType };
  // From its opening until it has gone.
  const [isMade, setIsMade] = useState(visible);
  if (visible && !isMade) setIsMade(true);

  const leave = useEffectEvent(() => {
    setIsMade(false);
    onDismiss?.();
  });
  const leavingMs = content.animationType ? ANIMATION_MS : 0;
  useEffect(() => {
    if (visible || !isMade) return;
    const timer = setTimeout(() => leave(), leavingMs);
    return () => clearTimeout(timer);
  }, [visible, isMade, leavingMs]);

  // Before the content comes: a field in there may ask for the keyboard again.
  useLayoutEffect(() => {
    if (visible) Keyboard.dismiss();
  }, [visible]);

  if (!isMade) return null;
  return (
    <OnTop height={1002} isDialog onBack={visible ? onRequestClose : undefined}>
      <Content {...content} isLeaving={!visible} onLeave={onRequestClose} />
    </OnTop>
  );
}

interface ContentProps {
  transparent?: boolean;
  animationType?: keyof typeof ANIMATIONS;
  isLeaving: boolean;
  onLeave: () => void;
  accessibilityLabel?: string;
  testID?: string;
  /** Of the buttons at its foot: notices stand above them. Left out by dialogs, which fill no screen. */
  footHeight?: number | null;
  children: ReactNode;
}

function Content({
  transparent = false,
  animationType,
  isLeaving,
  onLeave,
  accessibilityLabel,
  testID,
  footHeight = transparent ? null : 0,
  children,
}: ContentProps) {
  const { colors } = useTheme().theme;
  const focus = useDialogFocus(!isLeaving);
  useKeepNoticesAbove(isLeaving ? null : footHeight);
  return (
    <Animated.View
      ref={focus}
      role="dialog"
      aria-modal
      tabIndex={-1}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={[
        styles.window,
        !transparent && { backgroundColor: colors.background },
        animationType && ANIMATIONS[animationType][isLeaving ? 'leaving' : 'arriving'],
        isLeaving && styles.leaving,
      ]}
    >
      {!transparent && <ScreenStatusBar />}
      <Fallible onLeave={onLeave}>
        <WithTopLayer>{children}</WithTopLayer>
      </Fallible>
    </Animated.View>
  );
}

const ANIMATION_MS = 250;

const animation = (from: object, to: object): CSSAnimationProperties => ({
  animationName: { from, to },
  animationDuration: ANIMATION_MS,
  animationFillMode: 'both',
});
const BELOW = { transform: [{ translateY: '100%' }] };
const IN_PLACE = { transform: [{ translateY: '0%' }] };
const ANIMATIONS = {
  fade: {
    arriving: animation({ opacity: 0 }, { opacity: 1 }),
    leaving: animation({ opacity: 1 }, { opacity: 0 }),
  },
  slide: { arriving: animation(BELOW, IN_PLACE), leaving: animation(IN_PLACE, BELOW) },
};

const styles = StyleSheet.create({
  window: { position: 'absolute', inset: 0 },
  leaving: { pointerEvents: 'none' },
});
