import type { ImageSource } from '#/core/images/imageSource';

/** A song as the player shows it. */
export interface PlayerSong {
  title: string;
  artist: string;
  cover: ImageSource;
  /** Absent when there is nothing to play. */
  audioSource?: string;
}

/** Where an item lies in a play window, of songs or of videos. */
export const PLAYLIST_POSITION = { PREVIOUS: 'previous', CURRENT: 'current', NEXT: 'next' } as const;

export type PlaylistPosition = (typeof PLAYLIST_POSITION)[keyof typeof PLAYLIST_POSITION];

/** A song of the play window: the one that plays, or one around it. */
export interface PlaylistItem {
  id: string;
  /** The artist profile that owns it. */
  profileId: string;
  title: string;
  artist: string;
  cover: ImageSource;
  /** Null when the viewer may not hear it: it is never played then. */
  audioSource: string | null;
  isExclusive: boolean;
  position: PlaylistPosition;
  /** Missing where the server doesn't tell it, as `commentCount` is. */
  likeCount?: number;
  commentCount?: number;
  /** Missing where only the library knows. */
  isBookmarked?: boolean;
  /** When the server was asked for this. */
  knownAt: number;
}
