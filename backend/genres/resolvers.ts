/*
 * Lists all genres in the order of their table, with each picture turned into an address under the
 * request's origin.
 */
import type { QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';

export const genreQueries = {
  getGenres: (_, _arguments, { database, origin }) =>
    Array.from(database.genres, ({ id, name, picture }) => ({
      id,
      name,
      imageUrl: addressOf(picture, origin),
    })),
} satisfies QueryResolvers;
