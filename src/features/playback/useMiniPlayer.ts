import { create } from 'zustand';
import { currentPlaylistItem } from './player/playWindow';
import type { PlayerSong, PlaylistItem } from './player/records';

/** The music that plays, for the whole app. Nothing here rejects: the player tells its failures itself. */
interface MiniPlayer {
  /** What the bar shows; null while there is none. */
  currentSong: PlayerSong | null;
  /** The current song with those before and after it. Empty while a song plays that has no id. */
  playlist: readonly PlaylistItem[];
  /** Plays, or is about to. */
  isPlaying: boolean;
  isLoadingPlaylist: boolean;
  /** The album whose window plays. */
  albumPlaybackId: string | null;
  isFullPlayerOpen: boolean;

  /** Plays a song among its artist's, or among an album's tracks. */
  loadPlaylist: (songId: string, profileId: string, albumId?: string) => Promise<void>;
  /** Plays a song of which no id is known. Without a source it is only shown. */
  playSong: (song: PlayerSong) => void;
  togglePlay: () => void;
  openFullPlayer: () => void;
  closeFullPlayer: () => void;
  /** Stops and forgets the music. */
  dismiss: () => void;
}

/** `useMiniPlayer((player) => player.isPlaying)` draws its component anew only when that changes. */
export const useMiniPlayer = create<MiniPlayer>()(() => ({
  currentSong: null,
  playlist: [],
  isPlaying: false,
  isLoadingPlaylist: false,
  albumPlaybackId: null,
  isFullPlayerOpen: false,
  loadPlaylist: async () => {},
  playSong: () => {},
  togglePlay: () => {},
  openFullPlayer: () => {},
  closeFullPlayer: () => {},
  dismiss: () => {},
}));

/** For lists of songs. A press plays a song, or pauses and resumes the one that is playing already. */
export function useSongRows() {
  const currentId = useMiniPlayer(({ playlist }) => currentPlaylistItem(playlist)?.id);
  const isPlaying = useMiniPlayer((player) => player.isPlaying);
  const { togglePlay, loadPlaylist } = useMiniPlayer.getState();

  return {
    isCurrent: (songId: string) => songId === currentId,
    isPlaying: (songId: string) => songId === currentId && isPlaying,
    pressSong: (songId: string, profileId: string, albumId?: string) => {
      if (songId === currentId) togglePlay();
      else loadPlaylist(songId, profileId, albumId);
    },
  };
}
