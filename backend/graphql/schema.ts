import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSchema, type GraphQLFieldResolver } from 'graphql';
import { accountMutations } from '../accounts/resolvers';
import { genreQueries } from '../genres/resolvers';
import { peopleMutations, peopleQueries } from '../people/resolvers';
import { profileMutations, profileQueries } from '../profiles/resolvers';
import type { RequestContext } from './context';
import type { MutationResolvers, QueryResolvers } from './resolvers.generated';

/** Each subject answers its own part of the schema. An operation without a resolver doesn't compile. */
const queries: Required<QueryResolvers> = { ...genreQueries, ...profileQueries, ...peopleQueries };
const mutations: Required<MutationResolvers> = {
  ...accountMutations,
  ...profileMutations,
  ...peopleMutations,
};

export const schema = buildSchema(readFileSync(join(__dirname, '..', 'schema.graphql'), 'utf8'));

type Resolver = GraphQLFieldResolver<unknown, RequestContext>;

for (const [name, field] of Object.entries(schema.getQueryType()?.getFields() ?? {})) {
  const resolve = queries[name as keyof typeof queries] as Resolver;
  field.resolve = (source, variables, context, info) => {
    void context.viewer; // nothing is read without a session
    return resolve(source, variables, context, info);
  };
}
for (const [name, field] of Object.entries(schema.getMutationType()?.getFields() ?? {})) {
  field.resolve = mutations[name as keyof typeof mutations] as Resolver;
}
