/*
 * Shows the time left until end in a TimerBadge; useCountdown gets a function, so the remainder
 * can be worked out afresh.
 */
import { View } from 'react-native';
import { getTimeLeft } from '#/core/dates/timeLeft';
import { useCountdown } from '#/core/dates/useCountdown';
import { TimerBadge } from '#/features/competitions/components/TimerBadge';

/** Counts down to a moment. */
export function CountdownBadge({ end }: { end: string }) {
  return (
    <View>
      <TimerBadge {...useCountdown(() => getTimeLeft(end))} />
    </View>
  );
}
