import { useEffect } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { forgetPress } from '#/platform/forgetPress';

const START_DISTANCE = 10;
/** Who moves the finger sideways is on the progress line. */
const SIDEWAYS_DISTANCE = 2 * START_DISTANCE;
const CLOSE_DISTANCE = 120;
const CLOSE_VELOCITY = 800;
const SLIDE = { duration: 360 };
const BELOW_THE_SCREEN = 900;

/** Rises from below when it is first drawn, and follows the finger down. `onClose` is told once it has gone. */
export function useMusicPlayerSheetSwipe(onClose: () => void) {
  const shift = useSharedValue(BELOW_THE_SCREEN);

  useEffect(() => {
    shift.set(withTiming(0, SLIDE));
  }, [shift]);

  const gesture = Gesture.Pan()
    .activeOffsetY(START_DISTANCE)
    .failOffsetX([-SIDEWAYS_DISTANCE, SIDEWAYS_DISTANCE])
    .onStart(() => {
      scheduleOnRN(forgetPress);
    })
    .onUpdate(({ translationY }) => {
      shift.set(Math.max(0, translationY));
    })
    .onEnd(({ translationY, velocityY }) => {
      if (translationY <= CLOSE_DISTANCE && velocityY <= CLOSE_VELOCITY) {
        shift.set(withTiming(0, SLIDE));
        return;
      }
      shift.set(
        withTiming(BELOW_THE_SCREEN, SLIDE, (hasLeft) => {
          if (hasLeft) scheduleOnRN(onClose);
        }),
      );
    });

  return { gesture, shifted: useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] })) };
}
