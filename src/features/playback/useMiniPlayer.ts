import { POST_TYPE } from '#/core/constants/postTypes';
import { onPersonLeaves } from '#/core/session/personLeaves';
import { onContentDeleted } from '#/features/catalogue/deleteContent';
import { showAlert } from '#/platform/alert';
import { getMusicPlayer } from '#/platform/musicPlayer';
import { createMiniPlayer } from './player/miniPlayer';
import { currentPlaylistItem, mapPlaylistItems } from './player/playWindow';
import { getPlayAlbumLists, getPlaySongLists } from './player/service';

/** `useMiniPlayer((player) => player.isPlaying)` draws its component anew only when that changes. */
export const { useMiniPlayer, usePlaybackProgress } = createMiniPlayer({
  getPlayer: getMusicPlayer,
  async fetchWindow({ id, profileId }, { albumPlaybackId, isShuffle }) {
    const askedAt = Date.now();
    const items = albumPlaybackId
      ? await getPlayAlbumLists(profileId, albumPlaybackId, id, isShuffle)
      : await getPlaySongLists(profileId, id);
    return mapPlaylistItems(items, askedAt);
  },
  showFailure: (message) => showAlert('Error', message),
});

// Nobody hears what somebody else has chosen.
onPersonLeaves(useMiniPlayer.getState().startAnew);

onContentDeleted(({ id, postType }) => {
  const { albumPlaybackId, removeSong, dismiss } = useMiniPlayer.getState();
  if (postType === POST_TYPE.SONG) void removeSong(id);
  if (postType === POST_TYPE.ALBUM && id === albumPlaybackId) void dismiss();
});

/** For lists of songs. A press plays a song, or pauses and resumes the one that is playing already. */
export function useSongRows() {
  const currentId = useMiniPlayer(({ playlist }) => currentPlaylistItem(playlist)?.id);
  const isPlaying = useMiniPlayer((player) => player.isPlaying);
  const togglePlay = useMiniPlayer((player) => player.togglePlay);
  const loadPlaylist = useMiniPlayer((player) => player.loadPlaylist);

  return {
    isCurrent: (songId: string) => songId === currentId,
    isPlaying: (songId: string) => songId === currentId && isPlaying,
    pressSong: (songId: string, profileId: string, albumId?: string) => {
      if (songId === currentId) togglePlay();
      else void loadPlaylist(songId, profileId, albumId);
    },
  };
}
