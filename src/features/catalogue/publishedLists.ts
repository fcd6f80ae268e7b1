import type { Query } from '@tanstack/react-query';
import { extractVideoId, POST_TYPE, type PostType } from '#/core/constants/postTypes';
import { QUERY_KEYS } from '#/core/constants/queryKeys';
import { queryClient } from '#/core/query/queryClient';
import { refreshQueries } from '#/core/query/refreshQueries';
import { type CachedFeed, feedKeys, publishedKind } from './feedPosts/records';

/** Something that an artist has published. */
export interface PublishedContent {
  id: string;
  postType: PostType;
}

/** Under which keys the lists of each kind are cached. */
export const CONTENT_ROOTS: Record<PostType, string> = {
  [POST_TYPE.POST]: QUERY_KEYS.POSTS,
  [POST_TYPE.SONG]: QUERY_KEYS.SONGS,
  [POST_TYPE.ALBUM]: QUERY_KEYS.ALBUMS,
  [POST_TYPE.VIDEO]: QUERY_KEYS.VIDEOS,
  [POST_TYPE.EVENT]: QUERY_KEYS.EVENTS,
  [POST_TYPE.COMPETITION]: QUERY_KEYS.COMPETITIONS,
};

/** Where the things of several artists are listed, which are cached by themselves. */
const LISTS_OF_ALL: Partial<Record<PostType, string>> = {
  [POST_TYPE.SONG]: QUERY_KEYS.TRENDING_TRACKS,
  [POST_TYPE.ALBUM]: QUERY_KEYS.RECENT_RELEASED_ALBUMS,
  [POST_TYPE.COMPETITION]: QUERY_KEYS.CURRENT_COMPETITIONS,
};

/** Of everything that lists things of a kind, but for the feed. */
export const rootsOfLists = (postType: PostType): string[] =>
  [CONTENT_ROOTS[postType], LISTS_OF_ALL[postType] ?? [], QUERY_KEYS.SEARCH].flat();

/** Takes what the server has deleted off all screens at once. The lists ask anew when they are next shown. */
export function evictContent({ id, postType }: PublishedContent): void {
  const isSame = (otherId: unknown) =>
    typeof otherId === 'string' && extractVideoId(otherId) === extractVideoId(id);
  const root = CONTENT_ROOTS[postType];
  const without = (cached: unknown) =>
    Array.isArray(cached) ? cached.filter((item) => !isSame(item?.id)) : cached;

  for (const key of rootsOfLists(postType)) {
    queryClient.setQueriesData<unknown>({ queryKey: [key] }, (cached: unknown) =>
      isSame((cached as { id?: unknown } | null | undefined)?.id) ? null : without(cached),
    );
  }
  // What a search has found is sorted by kind, under the same names.
  queryClient.setQueriesData<Record<string, unknown>>(
    { queryKey: [QUERY_KEYS.SEARCH] },
    (found) => found && { ...found, [root]: without(found[root]) },
  );
  queryClient.setQueriesData<CachedFeed>(
    { queryKey: feedKeys.all },
    (cached) =>
      cached && {
        ...cached,
        pages: cached.pages.map((page) => ({
          ...page,
          posts: page.posts.filter((post) => publishedKind(post) !== postType || !isSame(post.id)),
        })),
      },
  );
  refreshLists({ postType }, 'none');
}

/** For when something of a kind has gone, or may have. */
export function refreshLists({ postType }: Pick<PublishedContent, 'postType'>, refetchType?: 'none'): void {
  const lists = rootsOfLists(postType).map((root) => [root]);
  for (const queryKey of [...lists, feedKeys.all, [QUERY_KEYS.LIBRARY]]) {
    // A list that is still being waited for has to come.
    const predicate = ({ state }: Query) => state.data !== undefined;
    void refreshQueries({ queryKey, predicate, refetchType });
  }
}
