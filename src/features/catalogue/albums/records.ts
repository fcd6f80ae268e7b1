import { QUERY_KEYS } from '#/core/constants/queryKeys';
import type { ImageSource } from '#/core/images/imageSource';

/** The API writes `artworkKey` and `artWorkUrl` so. */
export interface Album {
  id: string;
  /** The account that owns the profile. */
  artistId: string;
  /** The artist profile that owns it. */
  profileId: string;
  title: string;
  description: string | null;
  artworkKey: string | null;
  artWorkUrl: string | null;
  mainArtists: string | null;
  genreId: string;
  isExclusive: boolean;
  isPublished: boolean;
  /** ISO 8601, as `updatedAt`. */
  createdAt: string;
  updatedAt: string;
}

export interface AlbumWithSongs extends Album {
  albumSongs: AlbumSong[];
}

export interface AlbumSong {
  id: string;
  albumId: string;
  title: string;
  mediaId: string;
  isrc: string | null;
  isExclusive: boolean;
  isPublished: boolean;
  createdAt: string;
  updatedAt: string;
  /** Signed: it works for `songUrlExpiresIn` seconds. Null when the viewer may not hear the song. */
  songUrl: string | null;
  songUrlExpiresIn: number | null;
}

/** An album as a cell of an artist profile's grid. */
export interface ArtistAlbum {
  id: string;
  title: string;
  image: ImageSource;
  /** Missing while nobody has said how many. */
  likes?: number;
  favorite: boolean;
  isLocked: boolean;
  isLiked?: boolean;
}

/** An album as its own screen shows it. */
export interface AlbumDetailUI {
  id: string;
  title: string;
  artist: string;
  cover: ImageSource;
  year: string;
  likes: number;
  isPremium: boolean;
  description: string;
  tracks: AlbumDetailTrack[];
}

export interface AlbumDetailTrack {
  id: string;
  title: string;
  duration: string;
  isPremium: boolean;
  isLocked: boolean;
  songUrl: string;
}

export const ALBUM_QUERY_KEYS = {
  all: [QUERY_KEYS.ALBUMS] as const,
  byProfile: (profileId: string | null, userId?: string | null) =>
    [QUERY_KEYS.ALBUMS, 'profile', profileId, userId ?? null] as const,
  detail: (albumId: string | null, userId?: string | null) =>
    [QUERY_KEYS.ALBUMS, 'detail', albumId, userId ?? null] as const,
};
