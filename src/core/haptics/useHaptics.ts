import { haptics } from '#/platform/haptics';
import { useSettingsStore } from './hapticSettingsStore';

type Feedback = keyof typeof haptics;

/** A phone that can't vibrate now is no reason to tell anybody. */
const play = (feedback: Feedback) => () => {
  if (useSettingsStore.getState().hapticsEnabled) haptics[feedback]().catch(() => {});
};

const actions = {
  lightImpact: play('lightImpact'),
  mediumImpact: play('mediumImpact'),
  success: play('success'),
};

/** Short touches that confirm what a finger did, unless they are switched off. */
export function useHaptics(): Record<Feedback, () => void> {
  return actions;
}
