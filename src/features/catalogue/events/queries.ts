import { skipToken, useQuery } from '@tanstack/react-query';
import { EVENT_QUERY_KEYS } from './records';
import { getEventsByProfileId } from './service';

export function useEventsByProfileId(profileId: string | null) {
  return useQuery({
    queryKey: EVENT_QUERY_KEYS.byProfile(profileId),
    queryFn: profileId ? () => getEventsByProfileId(profileId) : skipToken,
  });
}
