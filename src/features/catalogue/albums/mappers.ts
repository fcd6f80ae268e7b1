import { parseCreatedAtMs } from '#/core/dates/createdAt';
import { artistPicture } from '#/core/images/artistPicture';
import type { Album, AlbumDetailUI, AlbumWithSongs, ArtistAlbum } from './records';

/** The profile's screen knows likes, and whether the viewer must subscribe. */
export function mapAlbumToArtistAlbum(
  album: Album,
  { likes, isLocked = album.isExclusive }: { likes?: number; isLocked?: boolean } = {},
): ArtistAlbum {
  return {
    id: album.id,
    title: album.title,
    image: artistPicture(album.artWorkUrl),
    likes,
    favorite: false,
    isLocked,
  };
}

/** `known` is what the screen was opened with. */
export function mapAlbumDetailToUI(
  album: AlbumWithSongs,
  known: { title?: string; artist?: string } = {},
): AlbumDetailUI {
  const createdAt = parseCreatedAtMs(album.createdAt);
  return {
    id: album.id,
    title: album.title || known.title || '',
    artist: album.mainArtists?.trim() || known.artist || '',
    cover: artistPicture(album.artWorkUrl),
    year: createdAt ? String(new Date(createdAt).getFullYear()) : '',
    likes: 0,
    isPremium: album.isExclusive,
    description: album.description?.trim() ?? '',
    tracks: album.albumSongs.map(({ id, title, isExclusive, songUrl }) => ({
      id,
      title,
      duration: '',
      isPremium: isExclusive,
      isLocked: isExclusive,
      songUrl: songUrl ?? '',
    })),
  };
}
