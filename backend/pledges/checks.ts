/*
 * Turns what a fan sends for a pledge or a contribution into what is stored, or throws a refusal.
 * The first field that fails ends checkPledge, so its caller gets a complete set of values or
 * none. For a change, the held pledge is passed along, so that its end date, artist and cover can
 * stay.
 */
import type { RequestContext } from '../graphql/context';
import { fieldRefusal, refusal } from '../graphql/refusals';
import type { UpdatePledgeInput } from '../graphql/resolvers.generated';
import { ownFileKey } from '../media/ownFiles';
import { requireArtist } from '../profiles/ownership';
import type { Pledge } from './records';

const MAX_TARGET = 100_000_000;
const MAX_CONTRIBUTION = 1_000_000;
const MAX_YEARS_AHEAD = 10;

type Written = Omit<Pledge, 'id' | 'profileId' | 'createdAt' | 'updatedAt'>;

/** What somebody has written, as it is stored. `held` is the pledge that they change. */
export function checkPledge(context: RequestContext, input: UpdatePledgeInput, held?: Pledge): Written {
  // A location of blanks is trimmed to an empty text and stored as null. A missing artist becomes
  // null as well, whereas a missing imageKey keeps the held cover.
  return {
    title: checkLength('title', 'The title', input.title, 1, 200),
    description: checkLength('description', 'The description', input.description, 10, 250),
    targetAmount: checkTarget(input.targetAmount),
    endDate: checkEndDate(input.endDate, held?.endDate),
    location: checkLength('location', 'The location', input.location ?? '', 0, 200) || null,
    artistProfileId: checkArtist(context, input.artistProfileId, held),
    cover: input.imageKey
      ? ownFileKey(context, input.imageKey, [held?.cover ?? null])
      : (held?.cover ?? null),
  };
}

export function checkContribution(amount: number): number {
  // Rounded first, so that the limits apply to what is stored: 0.001 becomes 0 and is refused. NaN
  // fails both comparisons and ends in the last refusal.
  const rounded = roundToOere(amount);
  if (rounded > MAX_CONTRIBUTION) throw refusal(`You can give ${MAX_CONTRIBUTION} kr. at most.`);
  if (rounded > 0) return rounded;
  throw refusal('Please enter an amount above 0.');
}

/** Sums of decimals end in crumbs: 0.1 and 0.2 would make 0.30000000000000004. */
export const roundToOere = (amount: number) => Math.round(amount * 100) / 100;

// The app takes the messages apart at commas: there is none in them.

function checkLength(field: string, what: string, typed: string, min: number, max: number): string {
  const text = typed.trim();
  if (text.length >= min && text.length <= max) return text;
  const limit = text.length < min ? `at least ${min}` : `at most ${max}`;
  throw fieldRefusal(field, `${what} must have ${limit} characters`);
}

function checkTarget(amount: number): number {
  if (amount > 0 && amount <= MAX_TARGET) return amount;
  throw fieldRefusal('targetAmount', `The amount must be above 0 and at most ${MAX_TARGET} kr.`);
}

/** An ended pledge can be changed without a new date. */
function checkEndDate(endDate: string, held: string | undefined): string {
  const moment = Date.parse(endDate);
  // Moments are compared, not texts, so another notation of the same time counts as unchanged.
  // This must precede the check against the clock, which an ended pledge would fail.
  if (held && moment === Date.parse(held)) return held;
  // Negated so that text which is no date is refused too: it parses to NaN, and NaN > now is
  // false.
  if (!(moment > Date.now())) throw fieldRefusal('endDate', 'The end date must lie ahead');
  const latest = new Date();
  latest.setFullYear(latest.getFullYear() + MAX_YEARS_AHEAD);
  if (moment > latest.getTime()) {
    throw fieldRefusal('endDate', `The end date can lie ${MAX_YEARS_AHEAD} years ahead at most`);
  }
  return new Date(moment).toISOString();
}

function checkArtist({ database }: RequestContext, id: string | null | undefined, held?: Pledge) {
  if (!id) return null;
  // The artist that the pledge already has isn't looked up again; another id must pass
  // requireArtist.
  return id === held?.artistProfileId ? id : requireArtist(database, id).id;
}
