import type { AlbumDetailTrack } from '#/features/catalogue/albums/records';

/** The album's own order, or that in which it was shuffled. A track that was added since comes last. */
export function inPlayOrder(
  tracks: readonly AlbumDetailTrack[],
  shuffledIds: readonly string[] | null,
): readonly AlbumDetailTrack[] {
  if (!shuffledIds) return tracks;
  const placeOf = ({ id }: AlbumDetailTrack) => {
    const place = shuffledIds.indexOf(id);
    return place < 0 ? shuffledIds.length : place;
  };
  return [...tracks].sort((a, b) => placeOf(a) - placeOf(b));
}
