/*
 * Searches artists and all kinds of content for one text and answers with a list for each. Content
 * goes through `find`, which takes public rows newest first, joins each with its artist, matches
 * and cuts. Artists are matched separately, in the order of their followers. The same count limits
 * each list on its own.
 */
import { findByText } from '../../src/core/search/findByText';
import { isPublic, newestFirst } from '../content/access';
import type { Content } from '../content/records';
import { eventAnswer } from '../events/resolvers';
import type { QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { albumAnswer, songAnswer } from '../music/resolvers';
import { mostFollowedArtists, TRENDING_COUNT } from '../people/artists';
import { whatIsSeenOf } from '../posts/resolvers';
import type { Table } from '../table';
import { videoAnswer } from '../videos/resolvers';

const COUNT = 10;
/**
 * Six lists of at most 50 make 300 rows the most that one search can return.
 */
const MAX_COUNT = 50;

/**
 * Every blank search gets this same object, so nobody may change it or its arrays.
 */
const NOTHING = { artists: [], songs: [], videos: [], albums: [], posts: [], events: [] };

export const searchQueries = {
  search(_, { input: { query, limit } }, context) {
    // Spaces alone count as blank, and no table is read for them.
    if (!query.trim()) return NOTHING;
    const { database, origin } = context;
    // No limit gives 10, 80 gives 50, and -1 gives 0, hence empty lists.
    const count = Math.min(Math.max(limit ?? COUNT, 0), MAX_COUNT);

    /** Newest first, each with its artist. */
    const find = <Row extends Content>(table: Table<Row>, textsOf: (row: Row) => (string | null)[]) => {
      const rows = table.filter((row) => isPublic(database, row)).sort(newestFirst);
      // The artist is joined before matching because the names are searched too: an artist's name
      // also finds what that artist has published.
      const told = rows.map((row) => ({ row, artist: database.profiles.get(row.profileId) }));
      // The cut comes after the match. Cutting first would lose older rows that match.
      return findByText(told, query, ({ row, artist }) => [
        artist?.fullName ?? null,
        artist?.username ?? null,
        ...textsOf(row),
      ]).slice(0, count);
    };

    const artists = mostFollowedArtists(database);
    // Taken from all artists before the search, so a match is trending by its place among
    // everybody and not among the matches. `includes` below compares objects, so `findByText` has
    // to hand back the very rows it was given.
    const trending = artists.slice(0, TRENDING_COUNT);
    const { songs, albums, videos, posts, events } = database;
    return {
      artists: findByText(artists, query, ({ fullName, username }) => [fullName, username])
        .slice(0, count)
        .map((artist) => ({
          id: artist.id,
          username: artist.username,
          fullName: artist.fullName,
          profilePicture: addressOf(artist.picture, origin),
          isTrending: trending.includes(artist),
        })),
      songs: find(songs, ({ title, mainArtist }) => [title, mainArtist]).map(({ row, artist }) => ({
        ...songAnswer(context, row),
        artistUsername: artist?.username,
      })),
      videos: find(videos, ({ title }) => [title]).map(({ row, artist }) => ({
        ...videoAnswer(context, row),
        artistName: artist?.fullName,
      })),
      albums: find(albums, ({ title, mainArtists }) => [title, mainArtists]).map(({ row }) =>
        albumAnswer(context, row),
      ),
      // A search must not find out what the caller may not read.
      posts: find(posts, (post) => [whatIsSeenOf(context, post).text]).map(({ row, artist }) => ({
        ...whatIsSeenOf(context, row),
        id: row.id,
        isExclusive: row.isExclusive,
        authorName: artist?.fullName,
        authorUsername: artist?.username,
        authorAvatar: addressOf(artist?.picture ?? null, origin),
      })),
      events: find(events, ({ title }) => [title]).map(({ row }) => eventAnswer(context, row)),
    };
  },
} satisfies QueryResolvers;
