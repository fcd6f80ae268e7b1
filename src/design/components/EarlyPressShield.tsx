import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { REPEAT_PRESS_MS } from '../repeatedPress';

interface EarlyPressShieldProps {
  isThere?: boolean;
  ms?: number;
}

/**
 * Lies over what has just appeared, and takes the presses that were meant for what was there before. Its parent must
 * appear with it, or say when it does.
 */
export function EarlyPressShield({ isThere = true, ms = REPEAT_PRESS_MS }: EarlyPressShieldProps) {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    if (!isThere) return setIsUp(true);
    const timer = setTimeout(setIsUp, ms, false);
    return () => clearTimeout(timer);
  }, [isThere, ms]);

  return (
    isThere &&
    isUp && (
      <View
        testID="early-press-shield"
        aria-hidden
        collapsable={false}
        onStartShouldSetResponder={() => true}
        style={[StyleSheet.absoluteFill, styles.shield]}
      />
    )
  );
}

const styles = StyleSheet.create({ shield: { zIndex: 2000, elevation: 2000 } });
