/*
 * Shows artists their balance, account and payout requests, and takes new requests. The balance is
 * not stored: `balanceOf` works it out from payments and requests, so adding a request is what
 * lowers it. Both page mutations go through `openPage`, which checks the viewer before it opens
 * anything.
 */
import { randomUUID } from 'node:crypto';
import type { User } from '../accounts/records';
import type { Database } from '../database';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { profilesOf } from '../profiles/ownership';
import { openDashboard, openOnboarding } from './accountPages';
import { balanceOf, COMMISSION_BPS } from './balance';

export const payoutQueries = {
  myPayoutBalance: (_, _arguments, { database, viewer }) =>
    Array.from(balanceOf(database, viewer), ([currency, availableInCents]) => ({
      currency,
      availableInCents,
    })),

  myConnectStatus(_, _arguments, { database, viewer }) {
    const account = database.payoutAccounts.get(viewer.id);
    // A missing account and an unfinished one both give false; `connected` tells them apart.
    const isFinished = account?.isFinished === true;
    return { connected: account !== null, payoutsEnabled: isFinished, detailsSubmitted: isFinished };
  },

  myCommissionBps: () => COMMISSION_BPS,

  // Reversed, so that the request added last comes first.
  myPayoutRequests: (_, _arguments, { database, viewer }) =>
    database.payoutRequests.filter(({ userId }) => userId === viewer.id).reverse(),
} satisfies QueryResolvers;

export const payoutMutations = {
  startConnectOnboarding: (_, _arguments, context) => openPage(context, openOnboarding),

  openConnectDashboard(_, _arguments, context) {
    // Comes before the check in `openPage`, so a person without an account gets this message
    // whatever their role.
    if (!context.database.payoutAccounts.get(context.viewer.id)) throw refusal('You have no account yet.');
    return openPage(context, openDashboard);
  },

  requestPayout(_, { amountInCents, currency: typed }, { database, viewer }) {
    // The balance is kept under small letters, so `DKK` has to become `dkk` before it is looked up
    // and stored.
    const currency = typed.toLowerCase();
    if (!database.payoutAccounts.get(viewer.id)?.isFinished) {
      throw refusal('Finish setting up your account for payouts first.');
    }
    // A currency without earnings counts as 0. With 1062 available, 1062 passes and 1063 is
    // refused. Nothing is awaited between this check and the `add`, so two requests in one process
    // can't both spend the same money.
    if (amountInCents <= 0 || amountInCents > (balanceOf(database, viewer).get(currency) ?? 0)) {
      throw refusal('Your balance is lower than this amount.');
    }
    return database.payoutRequests.add({
      id: randomUUID(),
      userId: viewer.id,
      amountInCents,
      currency,
      status: 'pending',
      createdAt: new Date().toISOString(),
    });
  },
} satisfies MutationResolvers;

function openPage(
  { database, origin, viewer }: RequestContext,
  open: (database: Database, user: User) => string,
) {
  // Takes both the artist role and at least one approved profile. A viewer with no profiles fails
  // too, as `some` is false for an empty list.
  if (!profilesOf(database, viewer).some(({ isApproved }) => viewer.role === 'artist' && isApproved)) {
    throw refusal('Only artists are paid out.');
  }
  return addressOf(open(database, viewer), origin);
}
