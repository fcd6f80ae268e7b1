import { useState } from 'react';
import { useSubmission } from '#/core/api/useSubmission';
import { showFailure } from '#/core/notices/noticeStore';
import type { AlbumDetailTrack } from '#/features/catalogue/albums/records';
import { getShuffledAlbumTrackIds, setShuffledAlbumTrackIds } from '../player/albumShuffle';
import { getPlayAlbumLists } from '../player/service';
import { useMiniPlayer } from '../useMiniPlayer';
import { inPlayOrder } from './trackOrder';

interface AlbumPlaybackOptions {
  albumId: string;
  /** The artist's. */
  profileId: string;
  tracks: readonly AlbumDetailTrack[];
  /** Whether the viewer would have to subscribe first. */
  isLocked: (track: AlbumDetailTrack) => boolean;
  onLockedPress: () => void;
}

/** An album's tracks in the order in which they play. Once it has been shuffled, it stays so until the app ends. */
export function useAlbumPlayback({
  albumId,
  profileId,
  tracks,
  isLocked,
  onLockedPress,
}: AlbumPlaybackOptions) {
  const [shuffled, setShuffled] = useState(() => getShuffledAlbumTrackIds(albumId));
  const { submit } = useSubmission();
  const { loadPlaylist } = useMiniPlayer.getState();
  const ordered = inPlayOrder(tracks, shuffled);

  /** Nobody is asked to pay for an album that is empty. */
  const withFirstPlayable = (list: readonly AlbumDetailTrack[], act: (track: AlbumDetailTrack) => void) => {
    const first = list.find((track) => !isLocked(track));
    if (first) act(first);
    else if (list.length > 0) onLockedPress();
  };

  const shuffleFrom = async (track: AlbumDetailTrack) => {
    try {
      const items = await getPlayAlbumLists(profileId, albumId, track.id, true);
      const ids = items.map(({ id }) => id);
      setShuffledAlbumTrackIds(albumId, ids);
      setShuffled(ids);
    } catch (error) {
      showFailure(error);
    }
  };

  return {
    tracks: ordered,
    isEmpty: tracks.length === 0,
    play: () =>
      withFirstPlayable(ordered, ({ id }) => void loadPlaylist(id, profileId, albumId, shuffled !== null)),
    /** Changes what comes next, and nothing that plays. */
    shuffle: () => withFirstPlayable(tracks, (track) => void submit(() => shuffleFrom(track))),
  };
}
