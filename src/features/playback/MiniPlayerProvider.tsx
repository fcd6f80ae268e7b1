import { createContext, type ReactNode, useContext } from 'react';
import type { ImageSourcePropType } from 'react-native';

export interface PlayerSong {
  title: string;
  artist: string;
  cover: ImageSourcePropType;
  /** Absent when there is nothing to play. */
  audioSource?: string;
}

interface MiniPlayer {
  currentSong: PlayerSong | null;
  openFullPlayer: () => void;
  /** Plays a song, with those before and after it as the server orders them. */
  loadPlaylist: (songId: string, profileId: string) => void;
}

const MiniPlayerContext = createContext<MiniPlayer>({
  currentSong: null,
  openFullPlayer: () => {},
  loadPlaylist: () => {},
});

/** Holds the music that plays, for the whole app. */
export function MiniPlayerProvider({ children }: { children: ReactNode }) {
  return children;
}

export function useMiniPlayer(): MiniPlayer {
  return useContext(MiniPlayerContext);
}
