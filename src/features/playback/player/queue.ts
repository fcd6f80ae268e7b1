import { messageOf } from '#/core/api/messageOf';
import type { PhonePlayer } from './phonePlayer';
import { currentPlaylistItem, songOf } from './playWindow';
import { PLAYLIST_POSITION, type PlayerSong, type PlaylistItem } from './records';
import { tracksAt } from './tracks';

export interface Order {
  /** The album whose tracks play; null while an artist's songs do. */
  albumPlaybackId: string | null;
  /** The album's tracks come in the listener's own order. */
  isShuffle: boolean;
}

export interface Queue extends Order {
  /** What the bar shows; null while there is none. */
  currentSong: PlayerSong | null;
  /** The current song with those before and after it. Empty while a song plays that has no id. */
  playlist: readonly PlaylistItem[];
}

export type SongIds = Pick<PlaylistItem, 'id' | 'profileId'>;

/** The song, with what lies around it in this order. */
export type FetchWindow = (song: SongIds, order: Order) => Promise<PlaylistItem[]>;

interface Store {
  getState: () => Queue;
  setState: (change: Partial<Queue>) => void;
}

const { PREVIOUS, NEXT } = PLAYLIST_POSITION;

/** A part of the player's store. What is asked about a song's neighbours counts until something else is known of them. */
export function createQueue(
  { getState, setState }: Store,
  inTurn: PhonePlayer['inTurn'],
  fetchWindow: FetchWindow,
) {
  let windows = 0;
  let refreshing: { window: number; order: string; answer: Promise<boolean> } | null = null;

  const getCurrent = () => currentPlaylistItem(getState().playlist);

  /** What the phone's player has begun to play. */
  function take(playlist: readonly PlaylistItem[], order?: Order) {
    const item = currentPlaylistItem(playlist);
    windows += 1;
    setState({ ...order, playlist, ...(item && { currentSong: songOf(item) }) });
  }

  /** Asks what lies around the current song, and puts it there without a break in the sound. */
  function refresh({ albumPlaybackId, isShuffle }: Order = getState()): Promise<boolean> {
    const order = JSON.stringify([albumPlaybackId, isShuffle]);
    if (refreshing?.window !== windows || refreshing.order !== order) {
      windows += 1;
      refreshing = { window: windows, order, answer: surround({ albumPlaybackId, isShuffle }, windows) };
    }
    return refreshing.answer;
  }

  /** Likewise, when what is on its way may be wrong already. */
  function refreshAnew(): Promise<boolean> {
    refreshing = null;
    return refresh();
  }

  async function surround({ albumPlaybackId, isShuffle }: Order, own: number): Promise<boolean> {
    const current = getCurrent();
    if (!current) return false;
    try {
      const playlist = await fetchWindow(current, { albumPlaybackId, isShuffle });
      const item = currentPlaylistItem(playlist);
      if (item?.id !== current.id || !item.audioSource) throw new Error('The song that plays is unavailable');
      return await inTurn(async (ready) => {
        if (own !== windows) return false;
        const isSurrounded = await ready.surround(
          current.id,
          tracksAt(playlist, PREVIOUS),
          tracksAt(playlist, NEXT),
        );
        if (!isSurrounded || own !== windows) return false;
        setState({ playlist, currentSong: songOf(item), albumPlaybackId, isShuffle });
        return true;
      });
    } catch (error) {
      console.error('Error refreshing playlist:', messageOf(error));
      return false;
    } finally {
      // From now on somebody who asks wants to know more.
      if (own === windows) refreshing = null;
    }
  }

  return { getCurrent, take, refresh, refreshAnew };
}
