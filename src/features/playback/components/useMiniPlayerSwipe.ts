/*
 * Turns a sideways pan into one shared value, `shift`, from which the animated style takes both
 * place and fading. The caller must put `gesture` and `shifted` on the same view.
 */
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { forgetPress } from '#/platform/forgetPress';

const START_DISTANCE = 10;
const DISMISS_RATIO = 0.35;
const DISMISS_VELOCITY = 500;
const EXIT_MS = 200;
const BACK = { damping: 20, stiffness: 200, mass: 0.5 };

/** Follows the finger to either side. Far or fast enough, it leaves there, and `onDismiss` is told once it has gone. */
export function useMiniPlayerSwipe(onDismiss: () => void) {
  const { width } = useWindowDimensions();
  const shift = useSharedValue(0);
  const dismissDistance = width * DISMISS_RATIO;

  const gesture = Gesture.Pan()
    .activeOffsetX([-START_DISTANCE, START_DISTANCE])
    .failOffsetY([-START_DISTANCE, START_DISTANCE])
    .onStart(() => {
      scheduleOnRN(forgetPress);
    })
    .onUpdate(({ translationX }) => {
      shift.set(translationX);
    })
    .onEnd(({ translationX, velocityX }) => {
      // Distance or speed is enough: on a screen 400 wide, a slow 100 springs back and a slow 150
      // leaves.
      if (Math.abs(translationX) <= dismissDistance && Math.abs(velocityX) <= DISMISS_VELOCITY) {
        shift.set(withSpring(0, BACK));
        return;
      }
      // Place goes before speed: lifted at 150 while moving at -600, it still leaves to the right.
      // `Math.sign` gives 0 for 0, which would leave it where it is, so 1 comes last.
      const direction = Math.sign(translationX) || Math.sign(velocityX) || 1;
      shift.set(
        withTiming(direction * width, { duration: EXIT_MS }, (hasLeft) => {
          // A new touch can catch it on its way out.
          if (hasLeft) scheduleOnRN(onDismiss);
        }),
      );
    });

  const shifted = useAnimatedStyle(() => ({
    transform: [{ translateX: shift.get() }],
    opacity: interpolate(Math.abs(shift.get()), [0, dismissDistance, width], [1, 0.3, 0]),
  }));

  return { gesture, shifted };
}
