import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { getTimeLeft } from '#/core/dates/timeLeft';
import { TimerBadge } from '#/features/competitions/components/TimerBadge';

/** Counts down to a moment. Give it the moment as key, too. */
export function CountdownBadge({ end }: { end: string }) {
  const [countdown, setCountdown] = useState(() => getTimeLeft(end));
  useEffect(() => {
    const timer = setInterval(() => setCountdown(getTimeLeft(end)), 1000);
    return () => clearInterval(timer);
  }, [end]);
  return (
    <View>
      <TimerBadge {...countdown} />
    </View>
  );
}
