import type { ArtistSummary, TrendingArtist } from '#/features/people/artists/records';

/** What the screen that opens an artist's page knows of the artist. */
export interface SoughtArtist {
  name: string;
  userId?: string | null;
}

/** For who is only named: the account decides, whatever the names are. Null when nobody fits. */
export function findArtist(
  { name, userId }: SoughtArtist,
  trending: readonly TrendingArtist[],
  artists: readonly ArtistSummary[],
): ArtistSummary['id'] | null {
  const sought = comparable(name);
  const isNamed = ({ fullName, username }: Pick<ArtistSummary, 'fullName' | 'username'>) =>
    sought !== '' && [fullName, username].some((known) => comparable(known) === sought);
  const found =
    (userId && trending.find((artist) => artist.userId === userId)) ||
    [...trending, ...artists].find(isNamed);
  return found ? found.id : null;
}

const comparable = (name: string | null) => name?.trim().toLowerCase() ?? '';
