/*
 * Checks what artists enter for a competition and what people hand in for it. Each function
 * returns the value to be stored or throws a refusal, so callers should store the result and not
 * their input. `checkEntryFile` narrows the three possible keys down to one file and its method.
 */
import { checkFilledText, checkList } from '../checks';
import { isDay } from '../days';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { EntryMethod } from '../graphql/resolvers.generated';
import { ownFileKey } from '../media/ownFiles';

export const checkTitle = (title: string) => checkFilledText('a title', title, 100);
export const checkShortInfo = (text: string) => checkFilledText('a short info', text, 300);
export const checkDescription = (text: string) => checkFilledText('a description', text, 2000);

export function checkDays(startDate: string, endDate: string): { startDate: string; endDate: string } {
  if (![startDate, endDate].every(isDay)) throw refusal('Please choose the first and the last day.');
  // Days written as "2027-01-15" sort as text just as they do in the calendar. Both may be the
  // same: a competition of one day.
  if (startDate > endDate) throw refusal('The last day comes before the first.');
  return { startDate, endDate };
}

export function checkEntryMethods(methods: readonly EntryMethod[]): EntryMethod[] {
  if (methods.length === 0) throw refusal('Please choose how people can take part.');
  // The limit applies to the list as it was sent, and duplicates go afterwards: PHOTO, AUDIO,
  // PHOTO becomes PHOTO, AUDIO.
  return [...new Set(checkList('kinds of entry', methods, 10))];
}

/**
 * How the stored type of a file has to begin for each method.
 */
const TYPES: Record<EntryMethod, string> = { PHOTO: 'image/', AUDIO: 'audio/', VIDEO: 'video/' };

export function checkEntryFile(
  context: RequestContext,
  keys: Record<EntryMethod, string | null | undefined>,
  allowed: readonly EntryMethod[],
): { method: EntryMethod; file: string } {
  // Null, undefined and an empty key all count as not sent.
  const sent = (Object.keys(TYPES) as EntryMethod[]).filter((method) => keys[method]);
  const [method] = sent;
  if (!method || sent.length > 1) throw refusal('An entry is one photo, one sound or one video.');
  if (!allowed.includes(method)) throw refusal("This competition doesn't take entries of this kind.");
  // Refuses files that aren't the caller's own, before their type is looked at.
  const file = ownFileKey(context, keys[method] ?? '');
  // Else a video could come in as a photo.
  if (!context.objects.get(file)?.type.startsWith(TYPES[method])) {
    throw refusal("This file isn't what it is entered as.");
  }
  return { method, file };
}
