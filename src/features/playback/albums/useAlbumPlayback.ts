import { useState } from 'react';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import type { AlbumDetailTrack, AlbumDetailUI } from '#/features/catalogue/albums/records';
import { getShuffledAlbumTrackIds, setShuffledAlbumTrackIds } from '../player/albumShuffle';
import { getPlayAlbumLists } from '../player/service';
import { useMiniPlayer } from '../useMiniPlayer';
import { inPlayOrder } from './trackOrder';

interface AlbumPlaybackOptions {
  album: AlbumDetailUI;
  /** The artist's; empty when the server doesn't tell it. */
  profileId: string;
  /** Whether the viewer would have to subscribe first. */
  isLocked: (track: AlbumDetailTrack) => boolean;
  onLockedPress: () => void;
}

/** An album's tracks in the order in which they play. It stays shuffled until the app or the session ends. */
export function useAlbumPlayback({
  album: { id: albumId, artist, cover, tracks },
  profileId,
  isLocked,
  onLockedPress,
}: AlbumPlaybackOptions) {
  const [shuffled, setShuffled] = useState(() => getShuffledAlbumTrackIds(albumId));
  const { submit } = useSubmissionWithNotice();
  const loadPlaylist = useMiniPlayer((player) => player.loadPlaylist);
  const playSong = useMiniPlayer((player) => player.playSong);
  const ordered = inPlayOrder(tracks, shuffled);

  /** Nobody is asked to pay for an album that is empty. */
  const withFirstPlayable = (list: readonly AlbumDetailTrack[], act: (track: AlbumDetailTrack) => void) => {
    const first = list.find((track) => !isLocked(track));
    if (first) act(first);
    else if (list.length > 0) onLockedPress();
  };

  const shuffleFrom = async (track: AlbumDetailTrack) => {
    const items = await getPlayAlbumLists(profileId, albumId, track.id, true);
    const ids = items.map(({ id }) => id);
    setShuffledAlbumTrackIds(albumId, ids);
    setShuffled(ids);
  };

  /** Without the album's artist nobody can tell what lies around a track. */
  const playAlone = ({ title, songUrl }: AlbumDetailTrack) =>
    playSong({ title, artist, cover, audioSource: songUrl || undefined });

  return {
    tracks: ordered,
    isEmpty: tracks.length === 0,
    play: () =>
      withFirstPlayable(ordered, (track) => {
        if (profileId) void loadPlaylist(track.id, profileId, albumId, shuffled !== null);
        else playAlone(track);
      }),
    playAlone,
    /** Changes what comes next, and nothing that plays. */
    shuffle: () =>
      withFirstPlayable(tracks, (track) => {
        if (profileId) void submit(() => shuffleFrom(track));
      }),
  };
}
