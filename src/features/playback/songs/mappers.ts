import { POST_TYPE } from '#/core/constants/postTypes';
import { newFeedPost } from '#/features/feed/newFeedPost';
import type { FeedAuthor, FeedSongPost } from '#/features/feed/records';
import { artistPicture } from '#/features/profiles/artistPicture';
import { formatPlaybackClock } from '../playbackPosition';
import type { ArtistSong, Song } from './records';

export function mapSongToArtistSong(song: Song): ArtistSong {
  return {
    id: song.id,
    title: song.title,
    image: artistPicture(song.artWorkUrl),
    likes: '0',
    duration: song.duration && song.duration > 0 ? formatPlaybackClock(song.duration) : '',
    favorite: false,
    locked: song.isExclusive,
    isExclusive: song.isExclusive,
  };
}

export function mapFeedSongToArtistSong(post: FeedSongPost): ArtistSong {
  return {
    id: post.id,
    title: post.song.title,
    image: post.song.cover,
    likes: String(post.likes),
    duration: '',
    favorite: false,
    locked: post.isPremiumLocked,
    isExclusive: post.isPremiumLocked,
    isLiked: post.isLiked,
    isBookmarked: post.isBookmarked,
  };
}

type NewSong = Pick<
  Song,
  'id' | 'profileId' | 'title' | 'mainArtist' | 'artWorkUrl' | 'isExclusive' | 'createdAt'
>;

export function mapSongToFeedPost(song: NewSong, author: FeedAuthor): FeedSongPost {
  const { id, profileId, title, mainArtist, artWorkUrl } = song;
  return {
    ...newFeedPost(song, author),
    postType: POST_TYPE.SONG,
    song: { id, profileId, title, artist: mainArtist, cover: artistPicture(artWorkUrl) },
  };
}
