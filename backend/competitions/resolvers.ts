import { listContent } from '../content/access';
import { deleteContent } from '../content/deletion';
import { deleteReactions } from '../content/reachable';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';

export const competitionQueries = {
  getCompetitionList(_, { profileId }, context) {
    const { competitions, competitionEntries, profiles } = context.database;
    return listContent(context, competitions, profileId).map((competition) => ({
      ...competition,
      participants: competitionEntries
        .filter(({ competitionId }) => competitionId === competition.id)
        .map((entry) => ({
          profileId: entry.profileId,
          avatar: addressOf(profiles.get(entry.profileId)?.picture ?? null, context.origin),
        })),
    }));
  },
} satisfies QueryResolvers;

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
