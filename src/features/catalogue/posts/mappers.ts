import { DEFAULT_ARTIST_NAME } from '#/core/constants/names';
import { POST_TYPE } from '#/core/constants/postTypes';
import { artistPicture } from '#/core/images/artistPicture';
import { getImageSource, type ImageSource } from '#/core/images/imageSource';
import { isVideoUrl } from '#/features/media/mediaKinds';
import { stripAt } from '#/features/profiles/handles';
import type { UserProfile } from '#/features/profiles/records';
import { newFeedPost } from '../feedPosts/newFeedPost';
import type { FeedAuthor, FeedPhotoPost, FeedVideoPost } from '../feedPosts/records';
import type { ArtistGridPost, Post } from './records';

export function toFeedAuthor(profile?: Partial<UserProfile> | null): FeedAuthor {
  return {
    name: profile?.fullName?.trim() || stripAt(profile?.username) || DEFAULT_ARTIST_NAME,
    avatar: artistPicture(profile?.profilePicture),
    profileId: profile?.profileId || profile?.id || undefined,
    userId: profile?.userId || undefined,
  };
}

type NewPost = Pick<Post, 'id' | 'profileId' | 'text' | 'isExclusive' | 'createdAt'> & {
  images: string[] | null;
  userId?: string;
};

/** A post whose first file is a video is shown as one. */
export function mapPostToFeedPost(post: NewPost, author: FeedAuthor): FeedPhotoPost | FeedVideoPost {
  const text = post.text?.trim() ?? '';
  const urls = post.images?.filter(Boolean) ?? [];
  const [firstUrl] = urls;
  const shared = newFeedPost(post, {
    ...author,
    profileId: author.profileId ?? post.profileId,
    userId: author.userId || post.userId,
  });

  if (firstUrl && isVideoUrl(firstUrl)) {
    const still = urls.find((url) => !isVideoUrl(url));
    return {
      ...shared,
      postType: POST_TYPE.VIDEO,
      isPost: true,
      content: text,
      video: {
        title: text || 'Video',
        artist: author.name,
        cover: getImageSource(still) ?? author.avatar,
        videoUrl: firstUrl,
      },
    };
  }
  const images = toImageSources(urls);
  return {
    ...shared,
    postType: POST_TYPE.POST,
    content: text || ' ',
    ...(images[0] !== undefined && { imageUrl: images[0], images }),
  };
}

export function mapPostToArtistPost(post: Post): ArtistGridPost {
  const images = toImageSources(post.images);
  return {
    id: post.id,
    caption: post.text ?? '',
    // Lists say 0 of all.
    likes: post.likes || undefined,
    comments: 0,
    hasStar: post.isExclusive,
    isLocked: post.isExclusive,
    isLiked: post.isLiked,
    createdAt: post.createdAt,
    images,
  };
}

export function mapFeedPostToArtistPost(post: FeedPhotoPost): ArtistGridPost {
  const { imageUrl, images = imageUrl === undefined ? [] : [imageUrl] } = post;
  return {
    id: post.id,
    caption: post.content,
    likes: post.likes,
    comments: post.comments ?? 0,
    hasStar: post.isPremiumLocked,
    isLocked: post.isPremiumLocked,
    isLiked: post.isLiked,
    createdAt: post.createdAt,
    images,
  };
}

/** A grid of pictures has no place for posts that are only text. */
export function toMediaPosts(posts: readonly ArtistGridPost[]): ArtistGridPost[] {
  return posts.filter(({ images }) => images.length > 0);
}

const toImageSources = (urls: readonly string[]): ImageSource[] =>
  urls.map(getImageSource).filter((source) => source !== undefined);
