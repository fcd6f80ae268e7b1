import { useEffect, useState } from 'react';
import { formatCompetitionRemainingTime } from '../timing';
import { TimerBadge } from './TimerBadge';

/** Counts by itself, over a picture. For another end date it is another one: give it that as its key. */
export function CompetitionCountdown({ endDate }: { endDate: string }) {
  const [countdown, setCountdown] = useState(() => formatCompetitionRemainingTime(endDate));
  useEffect(() => {
    const timer = setInterval(() => setCountdown(formatCompetitionRemainingTime(endDate)), 1000);
    return () => clearInterval(timer);
  }, [endDate]);
  return <TimerBadge {...countdown} isOverPicture />;
}
