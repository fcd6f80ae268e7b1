import type {
  ApiGetLibraryAlbumsQuery,
  ApiGetLibraryPitchesQuery,
  ApiGetLibraryPostsQuery,
  ApiGetLibrarySongsQuery,
  ApiGetLibraryVideosQuery,
  ApiMyLibraryCountsQuery,
} from '#/core/api/operations.generated';
import { QUERY_KEYS } from '#/core/constants/queryKeys';

/** How much a profile has saved, of each kind and in all. */
export type LibraryCounts = NonNullable<ApiMyLibraryCountsQuery['myLibraryCounts']['counts']>;

export type LibrarySong = ApiGetLibrarySongsQuery['getLibrarySongs']['songs'][number];
export type LibraryAlbum = ApiGetLibraryAlbumsQuery['getLibraryAlbums']['albums'][number];
export type LibraryVideo = ApiGetLibraryVideosQuery['getLibraryVideos']['videos'][number];
/** Also a saved event. */
export type LibraryPost = ApiGetLibraryPostsQuery['getLibraryPosts']['posts'][number];
export type LibraryPitch = ApiGetLibraryPitchesQuery['getLibraryPitches']['pitches'][number];

type Id = string | null;

export const LIBRARY_QUERY_KEYS = {
  all: [QUERY_KEYS.LIBRARY] as const,
  counts: (profileId: Id) => [QUERY_KEYS.LIBRARY, 'counts', profileId] as const,
  songs: (profileId: Id) => [QUERY_KEYS.LIBRARY, 'songs', profileId] as const,
  albums: (profileId: Id) => [QUERY_KEYS.LIBRARY, 'albums', profileId] as const,
  videos: (profileId: Id) => [QUERY_KEYS.LIBRARY, 'videos', profileId] as const,
  posts: (profileId: Id) => [QUERY_KEYS.LIBRARY, 'posts', profileId] as const,
  pitches: (profileId: Id) => [QUERY_KEYS.LIBRARY, 'pitches', profileId] as const,
};
