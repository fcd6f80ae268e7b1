import { deleteContent } from '../content/deletion';
import { deleteReactions } from '../content/reachable';
import type { MutationResolvers } from '../graphql/resolvers.generated';

export const competitionMutations = {
  /** Its entries go too. */
  deleteCompetition(_, { competitionId, profileId }, context) {
    const { competitions, competitionEntries } = context.database;
    const answer = deleteContent(context, competitions, competitionId, profileId);
    if (!answer.success) return { statusCode: 404, ...answer };
    for (const { id } of competitionEntries.filter((entry) => entry.competitionId === competitionId)) {
      deleteReactions(context.database, id);
      competitionEntries.delete(id);
    }
    return { statusCode: 200, ...answer };
  },
} satisfies MutationResolvers;
