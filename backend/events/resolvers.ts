import { deleteContent } from '../content/deletion';
import type { MutationResolvers } from '../graphql/resolvers.generated';

export const eventMutations = {
  deleteEvent: (_, { eventId, profileId }, context) =>
    deleteContent(context, context.database.events, eventId, profileId),
} satisfies MutationResolvers;
