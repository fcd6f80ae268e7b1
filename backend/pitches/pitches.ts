/*
 * Holds the rules and views of a pitch that the resolvers share. Whether a pitch is open is worked
 * out from the clock at each call rather than stored. The require functions build on each other,
 * existence before ownership, and throw a refusal, so callers go on with a pitch they may use. The
 * summary joins the pitch with its brand, the fee that applies to the reader and the reader's
 * bookmark.
 */
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { PitchSummary } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import type { Pitch } from './records';

const PITCH_CURRENCY = 'dkk';

export function isOpen({ endAt, isClosed = false }: Pitch): boolean {
  // A deadline that can't be parsed gives NaN and so counts as passed.
  return !isClosed && Date.parse(endAt) > Date.now();
}

/**
 * Sorts the given array itself and returns it, so pass only a list that may be reordered.
 */
export function newestFirst<Row>(rows: Row[], timeOf: (row: Row) => string): Row[] {
  return rows.sort((a, b) => Date.parse(timeOf(b)) - Date.parse(timeOf(a)));
}

export function isOwnPitch({ database, viewer }: RequestContext, { profileId }: Pitch): boolean {
  // Ownership goes through the profile to its user. A pitch whose profile is gone is nobody's.
  return database.profiles.get(profileId)?.userId === viewer.id;
}

export function requirePitch({ database }: RequestContext, pitchId: string): Pitch {
  const pitch = database.pitches.get(pitchId);
  if (!pitch) throw refusal("This pitch doesn't exist any more.");
  return pitch;
}

/** One of the caller's brand. */
export function requireOwnPitch(context: RequestContext, pitchId: string): Pitch {
  const pitch = requirePitch(context, pitchId);
  if (!isOwnPitch(context, pitch)) throw refusal('This pitch belongs to another brand.');
  return pitch;
}

export function brandNameOf({ database }: RequestContext, { profileId }: Pitch): string {
  const brand = database.profiles.get(profileId);
  return brand?.fullName || brand?.username || '';
}

/** With an artist who has accepted, what was agreed holds, whatever the pitch offers by now. */
export function honorariumOf(
  { database }: RequestContext,
  pitch: Pitch,
  asProfile: string | null | undefined,
): Pick<PitchSummary, 'honorariumAmount' | 'honorariumCurrency'> {
  // The default applies only to undefined, so an agreed null, work without a fee, stays null even
  // if the pitch offers 1500 by now.
  const { agreedHonorarium: honorarium = pitch.honorarium } =
    database.pitchApplications.find((row) => row.pitchId === pitch.id && row.profileId === asProfile) ?? {};
  return { honorariumAmount: honorarium, honorariumCurrency: honorarium === null ? null : PITCH_CURRENCY };
}

/** As all lists tell of it. `asProfile` is the caller's, who may have saved it. */
export function pitchSummary(context: RequestContext, pitch: Pitch, asProfile?: string): PitchSummary {
  const { savedContent } = context.database;
  // Must yield null, not undefined, when nothing is saved: isBookmarked is true for anything but
  // null.
  const saved = savedContent.find((row) => row.profileId === asProfile && row.contentId === pitch.id);
  return {
    id: pitch.id,
    brandName: brandNameOf(context, pitch),
    title: pitch.title,
    ...honorariumOf(context, pitch, asProfile),
    endAt: pitch.endAt,
    category: pitch.category,
    coverImage: addressOf(pitch.cover, context.origin),
    isBookmarked: asProfile ? saved !== null : null,
    savedAt: saved?.savedAt,
  };
}
