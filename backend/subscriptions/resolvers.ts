import { GraphQLError } from 'graphql';
import type { RequestContext } from '../graphql/context';
import type { MutationResolvers, QueryResolvers, SubscribeAnswer } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { requireActingArtist } from '../profiles/ownership';
import type { Profile } from '../profiles/records';
import { hasAccess, openInvoiceOf } from './access';
import { checkSubscriptionPrice } from './price';
import type { Subscription } from './records';
import { cancel, subscribe } from './subscribe';

export const subscriptionQueries = {
  myArtistSubscriptions: (_, _arguments, context) =>
    context.database.subscriptions
      .filter(({ userId }) => userId === context.viewer.id)
      .flatMap((subscription) => {
        const artist = context.database.profiles.get(subscription.artistProfileId);
        if (!artist) return [];
        return {
          ...answerOf(context, subscription),
          artistName: artist.fullName,
          artistUsername: artist.username,
          artistPicture: addressOf(artist.picture, context.origin),
        };
      }),

  getArtistSubscribers(_, { artistProfileId, search }, { database, origin }) {
    const sought = search?.trim().toLowerCase() ?? '';
    // The first of each, and all at once: to look for each subscriber would take the square of the time.
    const profiles = new Map(
      Array.from(database.profiles, (profile) => [profile.userId, profile] as const).reverse(),
    );
    const subscribers = database.subscriptions
      .filter((subscription) => subscription.artistProfileId === artistProfileId && hasAccess(subscription))
      .reverse()
      .flatMap(({ userId }) => profiles.get(userId) ?? [])
      .filter(({ username, fullName }) => `${username} ${fullName}`.toLowerCase().includes(sought))
      .map(({ username, fullName, picture }) => ({
        userName: username,
        fullName,
        avatar: addressOf(picture, origin),
      }));
    return { success: true, subscribers };
  },

  getArtistSubscriptionPrice(_, { profileId }, { database }) {
    const profile = database.profiles.get(profileId);
    return { success: true, subscriptionPrice: profile && priceOf(profile) };
  },
} satisfies QueryResolvers;

export const subscriptionMutations = {
  subscribeToArtist: (_, { artistProfileId }, context) => answerTo(context, artistProfileId),

  unsubscribeFromArtist: (_, { artistProfileId }, context) =>
    answerOf(context, cancel(context, artistProfileId)),

  updateArtistSubscriptionPrice(_, { input }, context) {
    const profile = requireActingArtist(context, input.profileId);
    checkSubscriptionPrice(input.amount);
    profile.subscriptionPrice = input.amount;
    return { success: true, subscriptionPrice: priceOf(profile) };
  },
} satisfies MutationResolvers;

function answerTo(context: RequestContext, artistProfileId: string): SubscribeAnswer {
  try {
    return answerOf(context, subscribe(context, artistProfileId));
  } catch (error) {
    if (!(error instanceof GraphQLError)) throw error;
    const { message } = error;
    return {
      artistProfileId,
      message,
      status: 'REFUSED',
      isFree: false,
      isPaid: false,
      cancelAtPeriodEnd: false,
      hasAccess: false,
    };
  }
}

function answerOf({ database, origin }: RequestContext, subscription: Subscription) {
  const { id, artistProfileId, isFree, cancelAtPeriodEnd, periodStart, periodEnd } = subscription;
  const isOpen = hasAccess(subscription);
  const invoice = openInvoiceOf(database, subscription);
  return {
    id,
    artistProfileId,
    isFree,
    isPaid: !isFree && isOpen,
    status: isOpen ? 'ACTIVE' : invoice ? 'UNPAID' : 'ENDED',
    cancelAtPeriodEnd,
    periodStart,
    periodEnd,
    paidThrough: periodEnd,
    hasAccess: isOpen,
    invoiceUrl: addressOf(invoice?.page ?? null, origin),
  };
}

function priceOf({ id, subscriptionPrice }: Profile) {
  if (!subscriptionPrice) return null;
  return { id, profileId: id, amount: subscriptionPrice, currency: 'DKK', isActive: true };
}
