// A day ends at different times: it is over first on the islands at UTC+14, and last at UTC-12.
const HOUR_MS = 3_600_000;

const startOf = (day: string) => Date.parse(`${day}T00:00:00Z`);

/** From then on the winner is told: the app asks when the day is over where the viewer is. */
export function isOverSomewhere(lastDay: string): boolean {
  return Date.now() >= startOf(lastDay) + (24 - 14) * HOUR_MS;
}

/** Until then entries, claps and comments are taken. */
export function isOverEverywhere(lastDay: string): boolean {
  return Date.now() >= startOf(lastDay) + (24 + 12) * HOUR_MS;
}
