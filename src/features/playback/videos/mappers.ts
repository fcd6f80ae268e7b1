import { POST_TYPE } from '#/core/constants/postTypes';
import { formatRelativeTimestamp } from '#/core/dates/relativeTime';
import type { ImageSource } from '#/core/images/imageSource';
import { newFeedPost } from '#/features/feed/newFeedPost';
import type { FeedAuthor, FeedVideoPost } from '#/features/feed/records';
import { artistPicture } from '#/features/profiles/artistPicture';
import type { ArtistVideo, Video } from './records';

export function mapVideoToArtistVideo(video: Video): ArtistVideo {
  return {
    id: video.id,
    title: video.title,
    age: formatRelativeTimestamp(video.createdAt),
    image: artistPicture(video.coverImageUrl),
    videoUrl: video.videoUrl ?? '',
    likes: '0',
    likesCount: 0,
    comments: 0,
    hasStar: video.isExclusive,
    isExclusive: video.isExclusive,
    isLocked: video.isExclusive,
  };
}

export function mapFeedVideoToArtistVideo(post: FeedVideoPost): ArtistVideo {
  return {
    id: post.id,
    title: post.video.title,
    age: post.timestamp,
    image: post.video.cover,
    videoUrl: post.video.videoUrl,
    likes: String(post.likes),
    likesCount: post.likes,
    comments: post.comments,
    hasStar: post.isPremiumLocked,
    isLocked: post.isPremiumLocked,
    isLiked: post.isLiked,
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

/** Signed addresses stay exactly as they came. */
export function remoteVideoUrl(url: unknown): string | null {
  return typeof url === 'string' && url.trim() ? url : null;
}

/** Null for a picture that ships with the app. */
export function imageUri(source: ImageSource | null | undefined): string | null {
  return typeof source === 'object' ? (source?.uri ?? null) : null;
}
