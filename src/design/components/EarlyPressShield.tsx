import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { REPEAT_PRESS_MS } from '../repeatedPress';

/**
 * Lies over what has just appeared, and takes the presses that were meant for what was there before. Its parent must
 * appear with it.
 */
export function EarlyPressShield({ ms = REPEAT_PRESS_MS }: { ms?: number }) {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setIsUp, ms, false);
    return () => clearTimeout(timer);
  }, [ms]);

  return (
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
