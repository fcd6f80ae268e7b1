import { parseMoment } from '#/core/dates/dateText';
import { getImageSource } from '#/core/images/imageSource';
import { isValidPositiveNumber } from '#/core/money/amounts';
import { getRouteParam } from '#/core/navigation/parameters';
import type { SelectedArtist } from '#/features/profiles/selectedArtist';
import type { Pledge, PledgeInput } from '../records';

export const DESCRIPTION_MIN_LENGTH = 10;
export const PLEDGE_DESCRIPTION_MAX_LENGTH = 250;

export interface PledgeFields {
  title: string;
  description: string;
  amount: string;
  /** The moment, as the server takes it. */
  endDate: string | null;
  location: string;
  artist: SelectedArtist | null;
}

/** What the route knows already. */
export function startFields(params: Record<string, string | string[] | undefined>): PledgeFields {
  const given = (name: string) => getRouteParam(params[name]) ?? '';
  return {
    title: given('title'),
    description: given('description'),
    amount: given('amount'),
    endDate: Number.isNaN(parseMoment(given('endDate'))) ? null : given('endDate'),
    location: given('location'),
    artist: null,
  };
}

export function savedFields(pledge: Pledge): PledgeFields {
  const { title, description, targetAmount, endDate, location, artistProfileId, artistPicture } = pledge;
  return {
    title,
    description,
    amount: String(targetAmount),
    endDate,
    location: location ?? '',
    artist: artistProfileId ? { id: artistProfileId, avatar: getImageSource(artistPicture) } : null,
  };
}

export function isDescriptionTooShort(description: string): boolean {
  return description.trim().length < DESCRIPTION_MIN_LENGTH;
}

/** Null while something that every pledge needs is missing. */
export function toPledgeInput(fields: PledgeFields): PledgeInput | null {
  const { title, description, amount, endDate, location, artist } = fields;
  const isComplete = title.trim() && !isDescriptionTooShort(description) && isValidPositiveNumber(amount);
  if (!isComplete || !endDate) return null;
  return {
    title: title.trim(),
    description: description.trim(),
    targetAmount: Number(amount),
    endDate,
    ...(location && { location }),
    ...(artist?.id && { artistProfileId: artist.id }),
  };
}

export type PledgeErrors = Partial<
  Record<'title' | 'description' | 'targetAmount' | 'endDate' | 'general', string>
>;

/** "Field 'title': Too long, Field 'endDate': Too early" by field. The server may say "input.title" as well. */
export function parseFieldErrors(message: string): Record<string, string> {
  const named = message.matchAll(/Field '([^']+)':\s*([^,]+)/g);
  return Object.fromEntries(
    Array.from(named, ([, name = '', text = '']) => [name.replace('input.', ''), text.trim()]),
  );
}

/** A refusal, where it belongs in the form. What has no place of its own there is told below it. */
export function toPledgeErrors(message: string): PledgeErrors {
  const { title, description, targetAmount, endDate, ...others } = parseFieldErrors(message);
  const known = { title, description, targetAmount, endDate };
  const isNamed = Object.values(known).some(Boolean);
  const general = Object.values(others).join(' ') || (isNamed ? undefined : message);
  return { ...known, general };
}
