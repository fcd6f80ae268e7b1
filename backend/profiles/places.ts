/*
 * Turns a typed place name and optional coordinates into a stored place, or null if the name is
 * empty.
 */
import { checkText } from '../checks';
import { refusal } from '../graphql/refusals';
import type { Place } from './records';

const MAX_NAME = 200;

/** Apps send 0 and 0 when they don't know where a place is. */
export function checkPlace(
  typed: string,
  { latitude, longitude }: { latitude?: number | null; longitude?: number | null },
): Place | null {
  const name = checkText('a place', typed, MAX_NAME);
  if (!name) return null;
  // Only two zeros together mean unknown: 0 and 9.9 is kept as a point on the equator.
  if (latitude == null || longitude == null || (latitude === 0 && longitude === 0)) {
    return { name, coordinates: null };
  }
  if (Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180) {
    return { name, coordinates: { latitude, longitude } };
  }
  throw refusal('There is no place with these coordinates.');
}
