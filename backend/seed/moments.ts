import { dayOf } from '../days';

/** How long ago: "25m", "3h", "2d 4h" or "6w". The seed counts from the start of the program, so it never ages. */
export type Age = string;

const MS = { m: 60_000, h: 3_600_000, d: 86_400_000, w: 7 * 86_400_000 };

export function momentAgo(age: Age): string {
  return new Date(Date.now() - msOf(age)).toISOString();
}

/** So long from now. */
export function momentAhead(time: Age): string {
  return new Date(Date.now() + msOf(time)).toISOString();
}

function msOf(age: Age): number {
  let ms = 0;
  for (const [, count, unit] of age.matchAll(/(\d+)([mhdw])/g))
    ms += Number(count) * MS[unit as keyof typeof MS];
  return ms;
}

/** A day as "2027-01-15", on this machine's calendar. 0 is today, -1 was yesterday. */
export function dayFromToday(days: number): string {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return dayOf(date);
}
