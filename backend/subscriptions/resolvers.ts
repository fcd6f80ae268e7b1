import type { QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { hasAccess } from './access';

export const subscriptionQueries = {
  myArtistSubscriptions: (_, _arguments, { database, origin, viewer }) =>
    database.subscriptions
      .filter(({ userId }) => userId === viewer.id)
      .flatMap((subscription) => {
        const { id, artistProfileId, periodStart, periodEnd, cancelAtPeriodEnd } = subscription;
        const artist = database.profiles.get(artistProfileId);
        if (!artist) return [];
        const isFree = !artist.subscriptionPrice;
        return {
          id,
          artistProfileId,
          artistName: artist.fullName,
          artistUsername: artist.username,
          artistPicture: addressOf(artist.picture, origin),
          isFree,
          isPaid: !isFree,
          status: hasAccess(subscription) ? 'ACTIVE' : 'EXPIRED',
          cancelAtPeriodEnd,
          periodStart,
          periodEnd,
          paidThrough: periodEnd,
          hasAccess: hasAccess(subscription),
        };
      }),
} satisfies QueryResolvers;
