import type { Place } from './records';

/** Apps send 0 and 0 when they don't know where a place is. */
export function placeOf(
  name: string,
  { latitude, longitude }: { latitude?: number | null; longitude?: number | null },
): Place | null {
  const trimmed = name.trim();
  if (!trimmed) return null;
  const isKnown = latitude != null && longitude != null && (latitude !== 0 || longitude !== 0);
  return { name: trimmed, coordinates: isKnown ? { latitude, longitude } : null };
}
