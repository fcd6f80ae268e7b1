import { buildSchema, type GraphQLFieldResolver, type GraphQLObjectType } from 'graphql';
import { accountMutations, signInMutations } from '../accounts/resolvers';
import { chatMutations, chatQueries } from '../chat/resolvers';
import { commentMutations, commentQueries } from '../comments/resolvers';
import { competitionMutations, competitionQueries } from '../competitions/resolvers';
import { donationMutations } from '../donations/resolvers';
import { eventMutations, eventQueries } from '../events/resolvers';
import { exploreQueries } from '../explore/resolvers';
import { searchQueries } from '../explore/search';
import { feedQueries } from '../feed/resolvers';
import { genreQueries } from '../genres/resolvers';
import { libraryMutations, libraryQueries } from '../library/resolvers';
import { likeMutations, likeQueries } from '../likes/resolvers';
import { uploadMutations } from '../media/resolvers';
import { messageBundleMutations, messageBundleQueries } from '../messageBundles/resolvers';
import { musicMutations, musicQueries } from '../music/resolvers';
import { pushMutations } from '../notifications/resolvers';
import { paymentMutations, paymentQueries } from '../payments/resolvers';
import { payoutMutations, payoutQueries } from '../payouts/resolvers';
import { peopleMutations, peopleQueries } from '../people/resolvers';
import { pitchApplicationMutations, pitchApplicationQueries } from '../pitchApplications/resolvers';
import { pitchMutations, pitchQueries } from '../pitches/resolvers';
import { pledgeMutations, pledgeQueries } from '../pledges/resolvers';
import { postMutations, postQueries } from '../posts/resolvers';
import { profileMutations, profileQueries } from '../profiles/resolvers';
import { reportMutations } from '../reports/resolvers';
import { subscriptionMutations, subscriptionQueries } from '../subscriptions/resolvers';
import { supportMutations } from '../support/resolvers';
import { videoMutations, videoQueries } from '../videos/resolvers';
import type { RequestContext } from './context';
import { leaveOutWhatIsEmpty } from './leastFriendly';
import type { MutationResolvers, QueryResolvers } from './resolvers.generated';
import { readSchemaText } from './schemaText';

/** Each subject answers its own part of the schema. */
const resolvers: { Query: Required<QueryResolvers>; Mutation: Required<MutationResolvers> } = {
  Query: {
    ...genreQueries,
    ...profileQueries,
    ...peopleQueries,
    ...feedQueries,
    ...postQueries,
    ...musicQueries,
    ...videoQueries,
    ...eventQueries,
    ...competitionQueries,
    ...pitchQueries,
    ...pitchApplicationQueries,
    ...pledgeQueries,
    ...subscriptionQueries,
    ...likeQueries,
    ...commentQueries,
    ...paymentQueries,
    ...payoutQueries,
    ...messageBundleQueries,
    ...libraryQueries,
    ...exploreQueries,
    ...searchQueries,
    ...chatQueries,
  },
  Mutation: {
    ...signInMutations,
    ...accountMutations,
    ...profileMutations,
    ...peopleMutations,
    ...uploadMutations,
    ...postMutations,
    ...musicMutations,
    ...videoMutations,
    ...eventMutations,
    ...competitionMutations,
    ...pitchMutations,
    ...pitchApplicationMutations,
    ...pledgeMutations,
    ...likeMutations,
    ...commentMutations,
    ...libraryMutations,
    ...reportMutations,
    ...subscriptionMutations,
    ...paymentMutations,
    ...donationMutations,
    ...payoutMutations,
    ...messageBundleMutations,
    ...supportMutations,
    ...pushMutations,
    ...chatMutations,
  },
};

export const schema = buildSchema(readSchemaText());

type Resolver = GraphQLFieldResolver<unknown, RequestContext>;

for (const [typeName, answers] of Object.entries(resolvers)) {
  const type = schema.getType(typeName) as GraphQLObjectType<unknown, RequestContext>;
  for (const [name, resolve] of Object.entries(answers as Record<string, Resolver>)) {
    const field = type.getFields()[name];
    if (!field) continue;
    field.resolve = (source, variables, context, info) => {
      if (!(name in signInMutations)) void context.viewer; // refuses whoever has no session
      return resolve(source, variables, context, info);
    };
  }
}

leaveOutWhatIsEmpty(schema);
