import type { ApiGetFeedQuery } from '#/core/api/operations.generated';
import { DEFAULT_ARTIST_NAME } from '#/core/constants/names';
import { POST_TYPE, type PostType } from '#/core/constants/postTypes';
import { artistPicture } from '#/core/images/artistPicture';
import { getImageSource } from '#/core/images/imageSource';
import type { Album } from '../albums/records';
import { mapPostToFeedPost } from '../posts/mappers';
import type { Song } from '../songs/records';
import type { Video } from '../videos/records';
import { newFeedPost } from './newFeedPost';
import type {
  FeedAlbumPost,
  FeedAuthor,
  FeedCompetitionPost,
  FeedEventPost,
  FeedPost,
  FeedSongPost,
  FeedVideoPost,
} from './records';

/** An item as the API sends it: one of six types, told apart by `type`. */
export type FeedItem = NonNullable<ApiGetFeedQuery['getFeed']['data']>['items'][number];

/** The one type of item that has this field. */
type ItemWith<Field extends string> = Extract<FeedItem, Record<Field, unknown>>;

/** Null for a kind of item that this version of the app doesn't know. */
export function mapFeedItemToFeedPost(item: FeedItem): FeedPost | null {
  const author: FeedAuthor = {
    name: item.artistName?.trim() || DEFAULT_ARTIST_NAME,
    avatar: artistPicture(item.artistPicture),
    profileId: item.profileId,
  };
  const post = mapByKind(item, author);
  return (
    post && {
      ...post,
      likes: item.counts?.likeCount ?? undefined,
      comments: item.counts?.commentCount ?? undefined,
      isBookmarked: Boolean(item.isBookmarked),
    }
  );
}

function mapByKind(item: FeedItem, author: FeedAuthor): FeedPost | null {
  switch (item.type as PostType) {
    case POST_TYPE.POST:
      return mapPostToFeedPost(item as ItemWith<'images'>, author);
    case POST_TYPE.SONG: {
      const song = item as ItemWith<'songUrl'>;
      return mapSongToFeedPost({ ...song, mainArtist: song.mainArtist ?? author.name }, author);
    }
    case POST_TYPE.VIDEO:
      return mapVideoToFeedPost(item as ItemWith<'videoUrl'>, author);
    case POST_TYPE.ALBUM:
      return mapAlbumToFeedPost(item as ItemWith<'mainArtists'>, author);
    case POST_TYPE.EVENT:
      return mapEventToFeedPost(item as ItemWith<'venueName'>, author);
    case POST_TYPE.COMPETITION:
      return mapCompetition(item as ItemWith<'entryCount'>, author);
    default:
      return null;
  }
}

type NewAlbum = Pick<
  Album,
  'id' | 'title' | 'description' | 'artWorkUrl' | 'mainArtists' | 'isExclusive' | 'createdAt'
>;

export function mapAlbumToFeedPost(album: NewAlbum, author: FeedAuthor): FeedAlbumPost {
  return {
    ...newFeedPost(album, author),
    postType: POST_TYPE.ALBUM,
    content: album.description?.trim() ?? '',
    album: {
      title: album.title,
      artist: album.mainArtists?.trim() || author.name,
      cover: artistPicture(album.artWorkUrl),
    },
  };
}

type NewEvent = Pick<
  ItemWith<'venueName'>,
  'id' | 'title' | 'date' | 'time' | 'venueName' | 'address' | 'coverImage' | 'isExclusive' | 'createdAt'
>;

export function mapEventToFeedPost(event: NewEvent, author: FeedAuthor): FeedEventPost {
  return {
    ...newFeedPost(event, author),
    postType: POST_TYPE.EVENT,
    event: {
      id: event.id,
      title: event.title,
      date: event.date,
      time: event.time ?? '',
      location: event.venueName || event.address || '',
      imageUrl: artistPicture(event.coverImage),
    },
  };
}

function mapCompetition(item: ItemWith<'entryCount'>, author: FeedAuthor): FeedCompetitionPost {
  return {
    ...newFeedPost(item, author),
    postType: POST_TYPE.COMPETITION,
    competition: {
      title: item.title,
      endDate: item.endDate,
      entryCount: item.entryCount ?? 0,
      participantAvatars: (item.participantAvatars ?? [])
        .map(getImageSource)
        .filter((source) => source !== undefined),
      cover: artistPicture(item.coverImage),
    },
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

type NewVideo = Pick<
  Video,
  'id' | 'title' | 'description' | 'coverImageUrl' | 'videoUrl' | 'isExclusive' | 'createdAt'
>;

export function mapVideoToFeedPost(video: NewVideo, author: FeedAuthor): FeedVideoPost {
  return {
    ...newFeedPost(video, author),
    postType: POST_TYPE.VIDEO,
    content: video.description ?? '',
    video: {
      title: video.title,
      cover: artistPicture(video.coverImageUrl),
      videoUrl: video.videoUrl ?? '',
    },
  };
}
