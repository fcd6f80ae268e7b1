import { useState } from 'react';
import { mapTrendingArtistToExploreArtist } from '#/features/people/artists/mappers';
import { useTrendingArtists, useUnfollowedArtists } from '#/features/people/artists/queries';
import type { ArtistSummary, ExploreArtist, TrendingArtist } from '#/features/people/artists/records';

const EXPLORE_TRENDING_ARTISTS_LIMIT = 15;

/** Each once: who trends, then the others. */
export function joinArtists(
  trending: readonly TrendingArtist[],
  others: readonly ArtistSummary[],
): ExploreArtist[] {
  const artists = new Map<string, TrendingArtist | ArtistSummary>();
  for (const artist of [...trending, ...others]) {
    if (!artists.has(artist.id)) artists.set(artist.id, artist);
  }
  return [...artists.values()].slice(0, EXPLORE_TRENDING_ARTISTS_LIMIT).map(mapTrendingArtistToExploreArtist);
}

/** Who trends, and whom the viewer could still follow. */
export function useExploreArtists() {
  const trending = useTrendingArtists();
  const unfollowed = useUnfollowedArtists();

  // Whoever has just been followed leaves the second list: their card stays, and says so.
  const [others, setOthers] = useState<readonly ArtistSummary[]>([]);
  const added = (unfollowed.data ?? []).filter(({ id }) => !others.some((other) => other.id === id));
  if (added.length > 0) setOthers([...others, ...added]);

  return {
    artists: joinArtists(trending.data ?? [], others),
    isLoading: trending.isLoading || unfollowed.isLoading,
  };
}
