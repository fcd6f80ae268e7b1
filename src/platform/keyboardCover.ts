import { type RefObject, useEffect, useState } from 'react';
import { Keyboard, type View } from 'react-native';
import { measureView } from './measureView';

/**
 * How much of a view's foot lies behind the keyboard, which Android draws over the app. React Native's own view for
 * this, `KeyboardAvoidingView`, leaves a gap as high as the system's bars once the keyboard has gone. From Android 11 on,
 * nobody tells when an open keyboard grows, as for a row of suggestions: that row covers the view then.
 */
export function useKeyboardCover(view: RefObject<View | null>): number {
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    const measure = ({ screenY }: { screenY: number }) =>
      measureView(view.current, ({ y, height }) => setCovered(Math.max(y + height - screenY, 0)));
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => measure(endCoordinates)),
      Keyboard.addListener('keyboardDidHide', () => setCovered(0)),
    ];
    // It may have been there before the view.
    const present = Keyboard.metrics();
    if (present) measure(present);
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [view]);

  return covered;
}
