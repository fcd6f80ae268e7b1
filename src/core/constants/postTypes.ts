/** The kinds of feed item. */
export const POST_TYPE = {
  VIDEO: 'video',
  EVENT: 'event',
  POST: 'post',
  SONG: 'song',
  ALBUM: 'album',
  COMPETITION: 'competition',
} as const;

export type PostType = (typeof POST_TYPE)[keyof typeof POST_TYPE];

/** The kind under which an artist's or brand's profile is shared; no feed item has it. */
export const POST_TYPE_ARTIST = 'artist';

/** What the API calls the kinds of content that can be liked. */
export const LIKE_CONTENT_TYPES = {
  POST: 'POST',
  ALBUM: 'ALBUM',
  SONG: 'SONG',
  EVENT: 'EVENT',
  VIDEO: 'VIDEO',
  ENTRY: 'ENTRY',
  COMPETITION: 'COMPETITION',
} as const;

export type LikeContentType = (typeof LIKE_CONTENT_TYPES)[keyof typeof LIKE_CONTENT_TYPES];

/** What can be liked can be commented on. The app passes the kind of what it shows, so nobody reads this list yet. */
export const COMMENT_CONTENT_TYPES = LIKE_CONTENT_TYPES;

export type CommentContentType = LikeContentType;

/** What the API calls the kinds of content that can be saved. */
export const SAVED_CONTENT_TYPE = {
  SONG: 'SONG',
  VIDEO: 'VIDEO',
  ALBUM: 'ALBUM',
  PLEDGE: 'PLEDGE',
  POST: 'POST',
  PITCH: 'PITCH',
} as const;

export type SavedContentType = (typeof SAVED_CONTENT_TYPE)[keyof typeof SAVED_CONTENT_TYPE];

const LIKE_TYPE_BY_POST_TYPE: ReadonlyMap<string, LikeContentType> = new Map([
  [POST_TYPE.POST, LIKE_CONTENT_TYPES.POST],
  [POST_TYPE.VIDEO, LIKE_CONTENT_TYPES.VIDEO],
  [POST_TYPE.ALBUM, LIKE_CONTENT_TYPES.ALBUM],
  [POST_TYPE.SONG, LIKE_CONTENT_TYPES.SONG],
  [POST_TYPE.EVENT, LIKE_CONTENT_TYPES.EVENT],
  [POST_TYPE.COMPETITION, LIKE_CONTENT_TYPES.COMPETITION],
]);

const SAVED_TYPE_BY_POST_TYPE: ReadonlyMap<string, SavedContentType> = new Map([
  [POST_TYPE.ALBUM, SAVED_CONTENT_TYPE.ALBUM],
  [POST_TYPE.SONG, SAVED_CONTENT_TYPE.SONG],
  [POST_TYPE.VIDEO, SAVED_CONTENT_TYPE.VIDEO],
  [POST_TYPE.POST, SAVED_CONTENT_TYPE.POST],
  // The API keeps a saved event among the posts.
  [POST_TYPE.EVENT, SAVED_CONTENT_TYPE.POST],
]);

export function isLikeContentType(value: unknown): value is LikeContentType {
  return (Object.values(LIKE_CONTENT_TYPES) as unknown[]).includes(value);
}

export function toLikeContentType(postType: string): LikeContentType | undefined {
  return LIKE_TYPE_BY_POST_TYPE.get(postType);
}

/** Undefined for what can't be saved. */
export function toSavedContentType(postType: string): SavedContentType | undefined {
  return SAVED_TYPE_BY_POST_TYPE.get(postType);
}

/** Joins a post's id and its video's id when the feed gives the video no id of its own. */
export const VIDEO_POST_ID_SEPARATOR = '-video-';

/** The video's own id in the id of a feed item. */
export function extractVideoId(id: string): string {
  const separatorAt = id.lastIndexOf(VIDEO_POST_ID_SEPARATOR);
  return separatorAt < 0 ? id : id.slice(separatorAt + VIDEO_POST_ID_SEPARATOR.length);
}
