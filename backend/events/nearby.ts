import { isPublic, mayOpen } from '../content/access';
import { dayOf } from '../days';
import type { RequestContext } from '../graphql/context';
import type { QueryGetNearbyEventsArgs } from '../graphql/resolvers.generated';
import type { ArtistEvent } from './records';

interface Position {
  latitude: number;
  longitude: number;
}

const EARTH_RADIUS_KM = 6371;
const LIMIT = 10;
const MAX_LIMIT = 50;

/** What is still to come, nearest first; without a position, the next ones anywhere. */
export function findNearbyEvents(
  context: RequestContext,
  { latitude, longitude, radiusKm, limit }: QueryGetNearbyEventsArgs,
): { event: ArtistEvent; distanceKm: number | null }[] {
  const here = knownPosition({ latitude: latitude ?? 0, longitude: longitude ?? 0 });
  const today = dayOf(new Date());
  return context.database.events
    .filter((event) => event.date >= today && isPublic(context.database, event) && mayOpen(context, event))
    .sort((a, b) => (`${a.date} ${a.time}` < `${b.date} ${b.time}` ? -1 : 1))
    .flatMap((event) => {
      if (!here) return { event, distanceKm: null };
      const there = knownPosition(event);
      const distanceKm = there && distanceBetween(here, there);
      return distanceKm !== null && distanceKm <= (radiusKm ?? Number.POSITIVE_INFINITY)
        ? { event, distanceKm }
        : [];
    })
    .sort((a, b) => (a.distanceKm ?? 0) - (b.distanceKm ?? 0))
    .slice(0, Math.min(Math.max(limit ?? LIMIT, 0), MAX_LIMIT));
}

/** 0/0 is nowhere. */
const knownPosition = <Place extends Position>(place: Place): Place | null =>
  place.latitude === 0 && place.longitude === 0 ? null : place;

function distanceBetween(a: Position, b: Position): number {
  const [latitudeA, latitudeB] = [radians(a.latitude), radians(b.latitude)];
  const half = (difference: number) => Math.sin(difference / 2) ** 2;
  const chord =
    half(latitudeB - latitudeA) +
    Math.cos(latitudeA) * Math.cos(latitudeB) * half(radians(b.longitude - a.longitude));
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.min(1, Math.sqrt(chord)));
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;
