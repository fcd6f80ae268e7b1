/*
 * Keeps the system's reduced-motion setting in one store for all components, fed by a listener and
 * a first query.
 */
import { AccessibilityInfo } from 'react-native';
import { create } from 'zustand';

const useSetting = create<{ isReduced: boolean }>()(() => ({ isReduced: false }));
const follow = (isReduced: boolean) => useSetting.setState({ isReduced });
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);
// The answer comes later: until then, or if the query fails, motion counts as not reduced.
AccessibilityInfo.isReduceMotionEnabled().then(follow, () => {});

/** Whether the person asked the system for less motion. */
export const useReduceMotion = (): boolean => useSetting(({ isReduced }) => isReduced);
