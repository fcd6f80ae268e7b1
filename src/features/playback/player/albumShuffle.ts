import { onPersonLeaves } from '#/core/session/personLeaves';

const trackIdsByAlbum = new Map<string, readonly string[]>();

/** The order in which an album was shuffled for this person; null when it wasn't. */
export function getShuffledAlbumTrackIds(albumId: string): readonly string[] | null {
  return trackIdsByAlbum.get(albumId) ?? null;
}

export function setShuffledAlbumTrackIds(albumId: string, trackIds: readonly string[]): void {
  trackIdsByAlbum.set(albumId, trackIds);
}

onPersonLeaves(() => trackIdsByAlbum.clear());
