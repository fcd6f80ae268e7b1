import { artistPicture } from '#/core/images/artistPicture';
import { formatPlaybackClock } from '#/core/playback/playbackPosition';
import type { ArtistSong, Song } from './records';

export function mapSongToArtistSong(song: Song): ArtistSong {
  return {
    id: song.id,
    title: song.title,
    image: artistPicture(song.artWorkUrl),
    duration: song.duration && song.duration > 0 ? formatPlaybackClock(song.duration) : '',
    favorite: false,
    locked: song.isExclusive,
    isExclusive: song.isExclusive,
  };
}
