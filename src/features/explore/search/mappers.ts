import { DEFAULT_ARTIST_NAME } from '#/core/constants/names';
import { artistPicture } from '#/core/images/artistPicture';
import { resolveProfilePictureUrl } from '#/core/images/imageSource';
import type { SearchItem, SearchResponse } from './records';

/** Artists, songs, albums, videos. What else is found has no place in the list. */
export function mapSearchResultsToItems({ artists, songs, albums, videos }: SearchResponse): SearchItem[] {
  return [
    ...artists.map(({ id, username, fullName, profilePicture }) => ({
      type: 'artist' as const,
      id: `artist-${id}`,
      artistId: id,
      title: nameOr(fullName || username),
      subtitle: 'Artist',
      image: pictureOf(profilePicture),
    })),
    ...songs.map(({ id, profileId, title, mainArtist, artWorkUrl, isExclusive }) => ({
      type: 'song' as const,
      id: `song-${id}`,
      songId: id,
      ...{ profileId, title, isExclusive },
      ...authorOf('Song', mainArtist),
      image: pictureOf(artWorkUrl),
    })),
    ...albums.map(({ id, title, mainArtists, artWorkUrl }) => ({
      type: 'album' as const,
      id: `album-${id}`,
      albumId: id,
      title,
      ...authorOf('Album', mainArtists),
      image: pictureOf(artWorkUrl),
    })),
    ...videos.map(({ id, title, artistName, coverImageUrl }) => ({
      type: 'video' as const,
      id: `video-${id}`,
      videoId: id,
      title,
      ...authorOf('Video', artistName),
      image: pictureOf(coverImageUrl),
    })),
  ];
}

const nameOr = (name: string | null) => name?.trim() || DEFAULT_ARTIST_NAME;

const pictureOf = (url: string | null) => artistPicture(resolveProfilePictureUrl(url));

function authorOf(kind: string, name: string | null) {
  const authorName = nameOr(name);
  return { authorName, subtitle: `${kind} – ${authorName}` };
}
