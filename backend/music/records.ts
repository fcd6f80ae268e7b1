/*
 * Describes songs and albums as they are stored; an album holds its tracks itself, in the order
 * they play.
 */
import type { Content } from '../content/records';

export interface Song extends Content {
  mediaId: string;
  title: string;
  mainArtist: string;
  genreId: string;
  isrc: string | null;
  /**
   * The key of the picture's file, from which an address is made for each answer.
   */
  artwork: string | null;
  /** Seconds, where known. */
  duration: number | null;
}

export interface Album extends Content {
  title: string;
  description: string;
  mainArtists: string;
  genreId: string;
  artwork: string | null;
  tracks: AlbumTrack[];
}

export interface AlbumTrack {
  id: string;
  mediaId: string;
  title: string;
  isrc: string | null;
  isExclusive: boolean;
  isPublished: boolean;
}
