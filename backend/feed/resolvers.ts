/*
 * Answers the personal feed and the one for discovering, which differ only in what belongs to them
 * and whose bookmarks are shown. `feedAnswer` lists the public rows of every kind as light entries
 * with a place in time and a function for the answer. `pageOf` orders and cuts them, and only then
 * are the answers made.
 */
import { isPublic } from '../content/access';
import type { Content } from '../content/records';
import type { RequestContext } from '../graphql/context';
import type { QueryGetDiscoverFeedArgs, QueryResolvers } from '../graphql/resolvers.generated';
import { profilesOf } from '../profiles/ownership';
import type { Table } from '../table';
import { type FeedItem, feedItemsFor } from './items';
import { pageOf } from './pages';

export const feedQueries = {
  getFeed(_, { profileId, ...page }, context) {
    const { database, viewer } = context;
    // The profile itself is in the set, so one's own content appears in one's feed.
    const artists = new Set([profileId]);
    for (const { followerId, artistId } of database.follows) {
      if (followerId === profileId) artists.add(artistId);
    }
    // Empty when the profile isn't one of the viewer's, and then no item is shown as bookmarked.
    const reader = profilesOf(database, viewer).filter(({ id }) => id === profileId);
    return feedAnswer(context, page, reader, (content) => artists.has(content.profileId));
  },
  getDiscoverFeed: (_, page, context) =>
    feedAnswer(context, page, profilesOf(context.database, context.viewer), () => true),
} satisfies QueryResolvers;

function feedAnswer(
  context: RequestContext,
  page: QueryGetDiscoverFeedArgs,
  readers: { id: string }[],
  belongs: (content: Content) => boolean,
) {
  const { database } = context;
  const tell = feedItemsFor(context, readers);
  /** What isn't on the page needs no answer. */
  const listed = <Row extends Content>(table: Table<Row>, answer: (row: Row) => FeedItem) =>
    table
      .filter((row) => belongs(row) && isPublic(database, row))
      .map((row) => ({ id: row.id, createdAt: row.createdAt, answer: () => answer(row) }));

  // All kinds go into one list before the cut, because the newest ten may come from any of them.
  const { items, pagination } = pageOf(
    [
      ...listed(database.posts, tell.post),
      ...listed(database.songs, tell.song),
      ...listed(database.albums, tell.album),
      ...listed(database.videos, tell.video),
      ...listed(database.events, tell.event),
      ...listed(database.competitions, tell.competition),
    ],
    page,
  );
  // With 300 rows and a limit of 10, ten answers are made here, in the order of the page.
  return { success: true, data: { items: items.map(({ answer }) => answer()), pagination } };
}
