import { Image } from 'react-native';
import { FALLBACK_ARTIST_AVATAR } from '#/core/images/artistPicture';
import type { ImageSource } from '#/core/images/imageSource';
import type { PlayerTrack } from '#/platform/musicPlayer';
import { currentPlaylistItem } from './playWindow';
import { PLAYLIST_POSITION, type PlayerSong, type PlaylistItem, type PlaylistPosition } from './records';

const { PREVIOUS, CURRENT, NEXT } = PLAYLIST_POSITION;

const HLS = /\.m3u8(?:[?#]|$)|application\/vnd\.apple\.mpegurl/i;

/** A song as the phone's player takes it; null when there is nothing to play. Without an id it goes by its address. */
export function toPlayerTrack(song: Omit<PlayerSong, 'audioSource'> & Source): PlayerTrack | null {
  const { title, artist, cover, audioSource: url } = song;
  if (!url) return null;
  return { id: song.id ?? url, url, title, artist, artwork: addressOf(cover), isHls: HLS.test(url) };
}

interface Source {
  id?: string;
  audioSource?: string | null;
}

/** A window as the phone's player takes it, with the place of the song that plays. */
export function queueOf(playlist: readonly PlaylistItem[]): { tracks: PlayerTrack[]; index: number } {
  const previous = tracksAt(playlist, PREVIOUS);
  return {
    tracks: [...previous, ...tracksAt(playlist, CURRENT), ...tracksAt(playlist, NEXT)],
    index: previous.length,
  };
}

/** An only song lies around itself, but isn't played twice. */
export function tracksAt(playlist: readonly PlaylistItem[], position: PlaylistPosition): PlayerTrack[] {
  const currentId = currentPlaylistItem(playlist)?.id;
  return playlist
    .filter((item) => item.position === position)
    .filter(({ id }) => position === CURRENT || id !== currentId)
    .flatMap((item) => toPlayerTrack(item) ?? []);
}

/** The system's media controls show a picture by its address. */
function addressOf(cover: ImageSource): string {
  if (typeof cover === 'object') return cover.uri || addressOf(FALLBACK_ARTIST_AVATAR);
  return Image.resolveAssetSource(cover)?.uri ?? '';
}
