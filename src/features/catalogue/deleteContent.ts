import type { Query } from '@tanstack/react-query';
import { graphqlRequest } from '#/core/api/graphql';
import { sendAndCheck } from '#/core/api/onceSender';
import { requireSuccess } from '#/core/api/requireSuccess';
import { extractVideoId, POST_TYPE, type PostType } from '#/core/constants/postTypes';
import { QUERY_KEYS } from '#/core/constants/queryKeys';
import { queryClient } from '#/core/query/queryClient';
import { refreshQueries } from '#/core/query/refreshQueries';
import { DELETE_ALBUM_MUTATION } from './albums/documents';
import { getAlbumById } from './albums/service';
import { DELETE_COMPETITION_MUTATION } from './competitions/documents';
import { DELETE_EVENT_MUTATION } from './events/documents';
import { getEventById } from './events/service';
import { type CachedFeed, feedKeys, publishedKind } from './feedPosts/records';
import { DELETE_POST_MUTATION } from './posts/documents';
import { getPostById } from './posts/service';
import { DELETE_SONG_MUTATION } from './songs/documents';
import { getSongsByArtist } from './songs/service';
import { DELETE_VIDEO_MUTATION } from './videos/documents';
import { getVideoById } from './videos/service';

/** Something that an artist has published. */
export interface PublishedContent {
  id: string;
  postType: PostType;
}

const listeners = new Set<(content: PublishedContent) => void>();

/** Registers who holds published things elsewhere than in the query cache, and must let go of what has been deleted. */
export function onContentDeleted(letGo: (content: PublishedContent) => void): void {
  listeners.add(letGo);
}

/** Deletes what a profile has published. A refusal fails with the server's words, and leaves everything as it is. */
export async function deleteContent(content: PublishedContent, profileId: string): Promise<void> {
  try {
    await sendAndCheck(
      async () => requireSuccess(await requestDeletion(content, profileId)),
      async () => (await find(content, profileId)) === null,
    );
  } catch (error) {
    // It may be gone all the same.
    refreshLists(content);
    throw error;
  }
  evictContent(content);
  for (const letGo of listeners) letGo(content);
}

async function requestDeletion({ id, postType }: PublishedContent, profileId: string) {
  switch (postType) {
    case POST_TYPE.POST:
      return (await graphqlRequest(DELETE_POST_MUTATION, { postId: id, profileId })).deletePost;
    case POST_TYPE.SONG:
      return (await graphqlRequest(DELETE_SONG_MUTATION, { songId: id, profileId })).deleteSong;
    case POST_TYPE.ALBUM: {
      const input = { albumId: id, profileId };
      return (await graphqlRequest(DELETE_ALBUM_MUTATION, { input })).deleteAlbum;
    }
    case POST_TYPE.VIDEO: {
      const variables = { videoId: extractVideoId(id), profileId };
      // The server takes its files away, too.
      const options = { timeoutMs: 60_000 };
      return (await graphqlRequest(DELETE_VIDEO_MUTATION, variables, options)).deleteVideo;
    }
    case POST_TYPE.EVENT:
      return (await graphqlRequest(DELETE_EVENT_MUTATION, { eventId: id, profileId })).deleteEvent;
    case POST_TYPE.COMPETITION: {
      const variables = { competitionId: id, profileId };
      return (await graphqlRequest(DELETE_COMPETITION_MUTATION, variables)).deleteCompetition;
    }
  }
}

/** Null when it is gone, undefined where nobody can tell. */
async function find(
  { id, postType }: PublishedContent,
  profileId: string,
): Promise<object | null | undefined> {
  switch (postType) {
    case POST_TYPE.POST:
      return getPostById(id);
    case POST_TYPE.SONG:
      return (await getSongsByArtist(profileId)).find((song) => song.id === id) ?? null;
    case POST_TYPE.ALBUM:
      return getAlbumById(id);
    case POST_TYPE.VIDEO:
      return getVideoById(extractVideoId(id));
    case POST_TYPE.EVENT:
      return getEventById(id);
  }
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

function refreshLists({ postType }: Pick<PublishedContent, 'postType'>, refetchType?: 'none'): void {
  const lists = rootsOfLists(postType).map((root) => [root]);
  for (const queryKey of [...lists, feedKeys.all, [QUERY_KEYS.LIBRARY]]) {
    // A list that is still being waited for has to come.
    const predicate = ({ state }: Query) => state.data !== undefined;
    void refreshQueries({ queryKey, predicate, refetchType });
  }
}
