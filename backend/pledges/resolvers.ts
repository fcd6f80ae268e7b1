/*
 * Answers the queries on pledges and carries out the mutations on them and their contributions.
 * The pledged sum and the status are never stored: pledgeAnswer works them out from the
 * contributions and the clock whenever a pledge is read. Mutations first settle who acts and which
 * pledge is meant, then check the input, and only then write, so a refusal there leaves the data
 * as it was. Deleting a pledge takes its contributions and reactions along.
 */
import { randomUUID } from 'node:crypto';
import { deleteReactions } from '../content/reachable';
import type { Database } from '../database';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { notify } from '../notifications/notify';
import { requireActingProfile } from '../profiles/ownership';
import { checkContribution, checkPledge, roundToOere } from './checks';
import type { Pledge, PledgeContribution } from './records';

const TOP_COUNT = 10;

export const pledgeQueries = {
  getPledgesByFanProfileId(_, { fanProfileId }, context) {
    const sums = pledgedSums(context.database);
    return context.database.pledges
      .filter(({ profileId }) => profileId === fanProfileId)
      .sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt))
      .map((pledge) => pledgeAnswer(context, pledge, sums));
  },

  getPledgeById(_, { pledgeId }, context) {
    const pledge = context.database.pledges.get(pledgeId);
    // An unknown id gives an empty answer here, whereas the mutations refuse it through
    // requirePledge.
    return pledge && pledgeAnswer(context, pledge);
  },

  getTopPledges(_, _arguments, context) {
    const sums = pledgedSums(context.database);
    const sumOf = ({ id }: Pledge) => sums.get(id) ?? 0;
    // Ended pledges go before the cut, or they would take up some of the ten places. With equal
    // sums the order of the table stays, as sort is stable.
    return context.database.pledges
      .filter((pledge) => !hasEnded(pledge))
      .sort((a, b) => sumOf(b) - sumOf(a))
      .slice(0, TOP_COUNT)
      .map((pledge) => pledgeAnswer(context, pledge, sums));
  },

  getPledgeContributors(_, { pledgeId, search }, context) {
    const { database, origin } = context;
    // Without a search this is '', which every name includes, so all contributors are listed.
    const sought = search?.trim().toLowerCase() ?? '';
    return contributionsTo(context, pledgeId)
      .reverse()
      .flatMap(({ profileId }) => {
        const profile = database.profiles.get(profileId);
        if (!profile) return [];
        const { username, fullName, picture } = profile;
        const isSought = [username, fullName].some((name) => name.toLowerCase().includes(sought));
        return isSought ? [{ profileId, username, name: fullName, avatar: addressOf(picture, origin) }] : [];
      });
  },
} satisfies QueryResolvers;

export const pledgeMutations = {
  createPledge(_, { input }, context) {
    const { id: profileId } = requireActingProfile(context, input.fanProfileId);
    const written = checkPledge(context, input);
    const now = new Date().toISOString();
    context.database.pledges.add({ ...written, id: randomUUID(), profileId, createdAt: now, updatedAt: now });
    return { success: true, message: 'The pledge is live.' };
  },

  updatePledge(_, { pledgeId, fanProfileId, input }, context) {
    // Must come before the check of the input, which needs the held pledge to let its end date,
    // artist and cover stay.
    const pledge = requireOwnPledge(context, pledgeId, fanProfileId);
    const written = checkPledge(context, input, pledge);
    // Changes the stored record in place. checkPledge returns all the fields that a fan decides,
    // so whatever it didn't carry over from the held pledge is overwritten, with null where
    // something was left out.
    Object.assign(pledge, written, { updatedAt: new Date().toISOString() });
    return { success: true, message: 'The pledge is updated.' };
  },

  deletePledge(_, { pledgeId, fanProfileId }, context) {
    const { database } = context;
    const { id } = requireOwnPledge(context, pledgeId, fanProfileId);
    // contributionsTo returns an array of its own, so rows can be deleted from the table during
    // the loop.
    for (const contribution of contributionsTo(context, id)) {
      database.pledgeContributions.delete(contribution.id);
    }
    deleteReactions(context, id);
    database.pledges.delete(id);
    return { success: true, message: 'The pledge is deleted.' };
  },

  createPledgeContribution(_, { pledgeId, profileId, input }, context) {
    const { pledgeContributions } = context.database;
    const contributor = requireActingProfile(context, profileId);
    const pledge = requirePledge(context, pledgeId);
    const amount = checkContribution(input.amount);
    // Keeps to one row for a profile and a pledge: 200 followed by 300.2 leaves 300.2, not 500.2.
    // Only the first contribution notifies the fan, and a changed amount passes quietly. The end
    // date isn't asked about, so ended pledges take contributions too.
    const former = contributionsTo(context, pledge.id).find((row) => row.profileId === contributor.id);
    if (former) former.amount = amount;
    else {
      pledgeContributions.add({
        id: randomUUID(),
        pledgeId: pledge.id,
        profileId: contributor.id,
        amount,
      });
      notify(context, pledge.profileId, {
        by: contributor,
        does: 'contributed to your pledge',
        type: 'pledge',
        contentId: pledge.id,
        data: { pledgeId: pledge.id },
      });
    }
    return { success: true, message: 'Your interest is registered.' };
  },
} satisfies MutationResolvers;

export function requirePledge({ database }: RequestContext, pledgeId: string): Pledge {
  const pledge = database.pledges.get(pledgeId);
  if (!pledge) throw refusal("This pledge doesn't exist any more.");
  return pledge;
}

function requireOwnPledge(context: RequestContext, pledgeId: string, fanProfileId: string): Pledge {
  // The profile must belong to whoever asks, and the pledge to that profile. The first check alone
  // would let somebody name their own profile together with another fan's pledge.
  const { id } = requireActingProfile(context, fanProfileId);
  const pledge = requirePledge(context, pledgeId);
  if (pledge.profileId !== id) throw refusal('This pledge belongs to somebody else.');
  return pledge;
}

/**
 * Reads the clock on each call, so a pledge ends without anything being written.
 */
const hasEnded = ({ endDate }: Pledge) => Date.parse(endDate) <= Date.now();

function contributionsTo({ database }: RequestContext, pledgeId: string): PledgeContribution[] {
  return database.pledgeContributions.filter((contribution) => contribution.pledgeId === pledgeId);
}

/** By pledge: for lists, where to ask for each would take the square of the time. */
function pledgedSums({ pledgeContributions }: Database): Map<string, number> {
  const sums = new Map<string, number>();
  for (const { pledgeId, amount } of pledgeContributions) {
    // A pledge that nobody supports gets no entry, which is why readers of the map fall back to 0.
    sums.set(pledgeId, (sums.get(pledgeId) ?? 0) + amount);
  }
  return sums;
}

function pledgeAnswer({ database, origin }: RequestContext, pledge: Pledge, sums = pledgedSums(database)) {
  // These two are kept out of the rest because the answer carries them in another form: profileId
  // as fanProfileId, and cover as an address in coverImage. The sum is rounded only once it is
  // complete, and a fan without a profile gets an empty username.
  const { profileId, cover, ...rest } = pledge;
  const fan = database.profiles.get(profileId);
  const artist = rest.artistProfileId ? database.profiles.get(rest.artistProfileId) : null;
  return {
    ...rest,
    pledgedAmount: roundToOere(sums.get(pledge.id) ?? 0),
    currency: 'DKK',
    fanProfileId: profileId,
    status: hasEnded(pledge) ? 'ended' : 'active',
    artistPicture: addressOf(artist?.picture ?? null, origin),
    fanUsername: fan?.username ?? '',
    fanPicture: addressOf(fan?.picture ?? null, origin),
    coverImage: addressOf(cover, origin),
  };
}
