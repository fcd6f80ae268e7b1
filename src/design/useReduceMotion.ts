import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the person asked the system for less motion; false until it has answered. */
export function useReduceMotion(): boolean {
  const [isReduced, setIsReduced] = useState(false);

  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setIsReduced);
    AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced, () => {});
    return () => subscription.remove();
  }, []);

  return isReduced;
}
