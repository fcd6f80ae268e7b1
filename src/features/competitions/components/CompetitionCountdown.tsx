import { useCountdown } from '#/core/dates/useCountdown';
import { formatCompetitionRemainingTime } from '../timing';
import { TimerBadge } from './TimerBadge';

/** Counts by itself, over a picture. */
export function CompetitionCountdown({ endDate }: { endDate: string }) {
  return <TimerBadge {...useCountdown(() => formatCompetitionRemainingTime(endDate))} isOverPicture />;
}
