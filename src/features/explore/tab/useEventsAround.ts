import { useNearbyEvents } from '#/features/catalogue/events/queries';
import { useGeolocation } from './useGeolocation';

const NEARBY_RADIUS_KM = 500;

export type EventsAround = ReturnType<typeof useEventsAround>;

/** Events near the phone. Where its position can't be had, the server chooses. */
export function useEventsAround() {
  const { coordinates, loading } = useGeolocation();
  const query = useNearbyEvents({ ...coordinates, radiusKm: NEARBY_RADIUS_KM }, !loading);
  return { query, isBusy: loading || query.isLoading };
}
