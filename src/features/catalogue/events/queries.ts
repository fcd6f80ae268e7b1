import { skipToken, useQuery } from '@tanstack/react-query';
import { useLiveQuery } from '#/core/query/useReloadOnFocus';
import { useSession } from '#/core/session/sessionStore';
import { EVENT_QUERY_KEYS, type NearbyEventsPlace } from './records';
import { getEventById, getEventsByProfileId, getNearbyEvents } from './service';

export function useEventsByProfileId(profileId: string | null) {
  return useLiveQuery({
    queryKey: EVENT_QUERY_KEYS.byProfile(profileId),
    queryFn: profileId ? () => getEventsByProfileId(profileId) : skipToken,
  });
}

/** Null when there is no such event. */
export function useEventById(eventId: string | null) {
  return useLiveQuery({
    queryKey: EVENT_QUERY_KEYS.detail(eventId),
    queryFn: eventId ? () => getEventById(eventId) : skipToken,
  });
}

/** Without a position, the next ones anywhere. */
export function useNearbyEvents(place: NearbyEventsPlace, enabled = true) {
  const { isAuthenticated } = useSession();
  return useQuery({
    queryKey: EVENT_QUERY_KEYS.nearby(place),
    queryFn: isAuthenticated && enabled ? () => getNearbyEvents(place) : skipToken,
  });
}
