import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSchema, type GraphQLFieldResolver } from 'graphql';
import { accountMutations } from '../accounts/resolvers';
import { genreQueries } from '../genres/resolvers';
import { peopleMutations, peopleQueries } from '../people/resolvers';
import { profileMutations, profileQueries } from '../profiles/resolvers';
import type { RequestContext } from './context';
import { refusal } from './refusals';
import type { MutationResolvers, QueryResolvers } from './resolvers.generated';

/** Each subject answers its own part of the schema. */
const queries: QueryResolvers = { ...genreQueries, ...profileQueries, ...peopleQueries };
const mutations: MutationResolvers = { ...accountMutations, ...profileMutations, ...peopleMutations };

export const schema = buildSchema(readFileSync(join(__dirname, '..', 'schema.graphql'), 'utf8'));

type Resolver = GraphQLFieldResolver<unknown, RequestContext>;

const notYet: Resolver = (_source, _variables, _context, { fieldName }) => {
  throw refusal(`The stand-in back end doesn't know ${fieldName} yet.`);
};

for (const [name, field] of Object.entries(schema.getQueryType()?.getFields() ?? {})) {
  const resolve = (queries[name as keyof QueryResolvers] as Resolver | undefined) ?? notYet;
  field.resolve = (source, variables, context, info) => {
    void context.viewer; // nothing is read without a session
    return resolve(source, variables, context, info);
  };
}
for (const [name, field] of Object.entries(schema.getMutationType()?.getFields() ?? {})) {
  field.resolve = (mutations[name as keyof MutationResolvers] as Resolver | undefined) ?? notYet;
}
