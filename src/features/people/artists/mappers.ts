import { DEFAULT_ARTIST_NAME } from '#/core/constants/names';
import { artistPicture } from '#/core/images/artistPicture';
import { resolveProfilePictureUrl } from '#/core/images/imageSource';
import type { ArtistSummary, ExploreArtist, TrendingArtist } from './records';

export function mapTrendingArtistToExploreArtist(artist: TrendingArtist | ArtistSummary): ExploreArtist {
  const { id, username, fullName } = artist;
  const isTrending = 'userId' in artist;
  const picture = isTrending ? artist.profilePictureUrl : artist.profilePicture;
  return {
    id,
    ...(isTrending && { userId: artist.userId }),
    username,
    name: fullName?.trim() || username?.trim() || DEFAULT_ARTIST_NAME,
    image: artistPicture(resolveProfilePictureUrl(picture)),
  };
}
