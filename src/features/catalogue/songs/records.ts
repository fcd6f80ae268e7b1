import { QUERY_KEYS } from '#/core/constants/queryKeys';
import type { ImageSource } from '#/core/images/imageSource';

export interface Song {
  id: string;
  userId: string;
  /** The artist profile that owns it. */
  profileId: string;
  /** The uploaded sound file. */
  mediaId: string;
  title: string;
  mainArtist: string;
  genreId: string;
  isrc: string | null;
  artWorkKey: string | null;
  artWorkUrl: string | null;
  /** Seconds. */
  duration: number | null;
  isExclusive: boolean;
  isPublished: boolean;
  /** ISO 8601, as `updatedAt`. */
  createdAt: string;
  updatedAt: string;
}

/** What the server tells of a song that has just come out. */
export type PublishedSong = Omit<Song, 'userId' | 'duration'>;

/** A song as a cell of a profile's or the library's grid. */
export interface ArtistSong {
  id: string;
  title: string;
  image: ImageSource;
  /** Missing while nobody has said how many. */
  likes?: number;
  /** "3:05", or empty when unknown. */
  duration: string;
  favorite: boolean;
  locked: boolean;
  isExclusive: boolean;
  /** Known when the cell comes from the feed. */
  isLiked?: boolean;
  isBookmarked?: boolean;
}

/** Without a user id, `byProfile` is the key of the list as its owner sees it. */
export const SONG_QUERY_KEYS = {
  all: [QUERY_KEYS.SONGS] as const,
  byProfile: (profileId: string | null, userId?: string | null) =>
    [QUERY_KEYS.SONGS, 'profile', profileId, userId] as const,
};
