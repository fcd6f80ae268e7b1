import type { ApiSearchQuery } from '#/core/api/operations.generated';
import { QUERY_KEYS } from '#/core/constants/queryKeys';
import type { ImageSource } from '#/core/images/imageSource';

/** What the server finds, by kinds. */
export type SearchResponse = NonNullable<ApiSearchQuery['search']>;

/** One row of the results. */
export type SearchItem = {
  /** Things of different kinds may share ids: "song-7". */
  id: string;
  title: string;
  /** What it is, and whose. */
  subtitle: string;
  image: ImageSource;
} & (
  | { type: 'artist'; artistId: string }
  | { type: 'song'; songId: string; profileId: string; authorName: string; isExclusive: boolean }
  | { type: 'album'; albumId: string; authorName: string }
  | { type: 'video'; videoId: string; authorName: string }
);

export const SEARCH_TABS = ['all', 'artists', 'albums', 'songs', 'videos'] as const;

export type SearchTab = (typeof SEARCH_TABS)[number];

/** Without a kind, a tab has them all. */
export const CATEGORY_TYPE_MAP: Record<SearchTab, SearchItem['type'] | null> = {
  all: null,
  artists: 'artist',
  albums: 'album',
  songs: 'song',
  videos: 'video',
};

export const SEARCH_QUERY_KEYS = {
  all: [QUERY_KEYS.SEARCH] as const,
  query: (text: string, limit: number) => [QUERY_KEYS.SEARCH, text, limit] as const,
};
