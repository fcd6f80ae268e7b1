import { latinDigits } from '#/core/texts/latinDigits';

/** What the field shows after a key press: "2030" as "20:30". Null refuses the press, as there is no such time. */
export function formatEventTimeInput(typed: string): string | null {
  // Number keyboards have a point, too: "20.30" is a time.
  const digits = latinDigits(typed).replace(/\D/g, '').slice(0, 4);
  const [hours, minutes] = [digits.slice(0, 2), digits.slice(2)];
  if ((hours.length === 2 && Number(hours) > 23) || (minutes.length === 2 && Number(minutes) > 59))
    return null;
  return minutes ? `${hours}:${minutes}` : hours;
}

/** On the 24-hour clock, as events are stored: "7:30 pm" as "19:30", "20:30:00" as "20:30". */
export function formatEventFormTime(time: string): string {
  const [, hourText, minutes, half] = /^(\d{1,2}):(\d{2})\s*([ap]m)$/i.exec(time.trim()) ?? [];
  if (!half) return time.slice(0, 5);
  const hour = (Number(hourText) % 12) + (half.toLowerCase() === 'pm' ? 12 : 0);
  return `${String(hour).padStart(2, '0')}:${minutes}`;
}
