import type { InfiniteData } from '@tanstack/react-query';
import { POST_TYPE, type PostType } from '#/core/constants/postTypes';
import { QUERY_KEYS } from '#/core/constants/queryKeys';
import type { ImageSource } from '#/core/images/imageSource';

export const FEED_TABS = { FOLLOWING: 'following', DISCOVER: 'discover' } as const;

export type FeedTab = (typeof FEED_TABS)[keyof typeof FEED_TABS];

export const FEED_PAGE_SIZE = 10;

export interface FeedAuthor {
  /** Never empty. */
  name: string;
  avatar: ImageSource;
  /** The artist profile's id. */
  profileId?: string;
  /** Most feed items arrive without it. */
  userId?: string;
}

interface FeedPostBase {
  /** The content's own id: of a song the song's, of a video the video's. */
  id: string;
  author: FeedAuthor;
  /** ISO 8601; empty where nobody tells. */
  createdAt: string;
  /** Missing where the feed doesn't tell it, as `comments` is. */
  likes?: number;
  /** Comments and replies. */
  comments?: number;
  isLiked: boolean;
  isBookmarked: boolean;
  /** For subscribers only. */
  isExclusive: boolean;
  /** As `isExclusive` until the place that shows it decides for the viewer. */
  isPremiumLocked: boolean;
  /** It still goes up from this device: there is nothing yet to open, to react to or to change. */
  isGoingUp?: true;
  /** When the server was asked for all this. What was learned of its likes, comments and saves since then is newer. */
  knownAt: number;
}

export interface FeedPhotoPost extends FeedPostBase {
  postType: typeof POST_TYPE.POST;
  content: string;
  /** The first picture. Absent, as `images` is, when there are none. */
  imageUrl?: ImageSource;
  images?: ImageSource[];
}

export interface FeedVideoClip {
  id?: string;
  title: string;
  cover: ImageSource;
  /** Empty when the viewer may not see it. */
  videoUrl: string;
}

export interface FeedVideoPost extends FeedPostBase {
  postType: typeof POST_TYPE.VIDEO;
  /** It is a post whose first file is a video. */
  isPost?: true;
  content: string;
  video: { title: string; artist?: string; cover: ImageSource; videoUrl: string };
  /** Several videos in one post. */
  videos?: FeedVideoClip[];
}

export interface FeedSongPost extends FeedPostBase {
  postType: typeof POST_TYPE.SONG;
  song: { id: string; profileId: string; title: string; artist: string; cover: ImageSource };
}

export interface FeedAlbumPost extends FeedPostBase {
  postType: typeof POST_TYPE.ALBUM;
  content: string;
  album: { title: string; artist: string; cover: ImageSource };
}

export interface FeedEventPost extends FeedPostBase {
  postType: typeof POST_TYPE.EVENT;
  /** `date` and `time` as the server writes them. */
  event: {
    id: string;
    title: string;
    date: string;
    time: string;
    location: string;
    imageUrl: ImageSource;
  };
}

export interface FeedCompetitionPost extends FeedPostBase {
  postType: typeof POST_TYPE.COMPETITION;
  competition: {
    title: string;
    /** The last day on which it is open. */
    endDate: string;
    entryCount: number;
    /** Of some of those who take part. */
    participantAvatars: ImageSource[];
    cover: ImageSource;
  };
}

export type FeedPost =
  FeedPhotoPost | FeedVideoPost | FeedSongPost | FeedAlbumPost | FeedEventPost | FeedCompetitionPost;

/** What the server knows it as, whatever it is shown as. */
export const publishedKind = (post: FeedPost): PostType =>
  post.postType === POST_TYPE.VIDEO && post.isPost ? POST_TYPE.POST : post.postType;

export interface FeedPage {
  posts: FeedPost[];
  hasMore: boolean;
  nextCursor: string | null;
}

/** What the query cache holds under a feed list's key. The first page's parameter is null. */
export type CachedFeed = InfiniteData<FeedPage, string | null>;

const FEED_LISTS = [QUERY_KEYS.FEED, 'cursor'] as const;

const listKey = (profileId: string | null | undefined, tab?: FeedTab) =>
  tab === FEED_TABS.DISCOVER
    ? ([...FEED_LISTS, QUERY_KEYS.POSTS, tab] as const)
    : ([...FEED_LISTS, QUERY_KEYS.POSTS, FEED_TABS.FOLLOWING, profileId ?? null] as const);

/** Invalidating `all` reaches every feed list. */
export const feedKeys = {
  all: FEED_LISTS,
  /** The discover list is the same for everybody. */
  posts: listKey,
  /** Where something that a profile has just made must show up. */
  lists: (profileId: string | null | undefined) => [
    listKey(profileId, FEED_TABS.FOLLOWING),
    listKey(null, FEED_TABS.FOLLOWING),
    listKey(profileId, FEED_TABS.DISCOVER),
  ],
};
