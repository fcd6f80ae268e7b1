import { listContent } from '../content/access';
import { deleteContent } from '../content/deletion';
import type { RequestContext } from '../graphql/context';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import type { ArtistEvent } from './records';

export const eventQueries = {
  getEventsByProfileId: (_, { artistProfileId }, context) =>
    listContent(context, context.database.events, artistProfileId).map((event) =>
      eventAnswer(context, event),
    ),
} satisfies QueryResolvers;

export const eventMutations = {
  deleteEvent: (_, { eventId, profileId }, context) =>
    deleteContent(context, context.database.events, eventId, profileId),
} satisfies MutationResolvers;

function eventAnswer({ origin }: RequestContext, { cover, ...event }: ArtistEvent) {
  return { ...event, coverImage: addressOf(cover, origin) };
}
