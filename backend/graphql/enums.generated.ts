/** Opportunities are invitations, history is what has come to an end. */
export type ApplicationFilter =
  | 'active'
  | 'history'
  | 'opportunities';

/** A pitch is active until its endAt, or until it is closed. */
export type BrandPitchFilter =
  | 'ACTIVE'
  | 'PAST';

/** SONG is also a track of an album. */
export type CommentContentType =
  | 'ALBUM'
  | 'COMPETITION'
  | 'ENTRY'
  | 'EVENT'
  | 'POST'
  | 'SONG'
  | 'VIDEO';

export type DmMediaType =
  | 'audio'
  | 'gallery'
  | 'image'
  | 'post'
  | 'video';

export type EntryMethod =
  | 'AUDIO'
  | 'PHOTO'
  | 'VIDEO';

export type InvitationResponse =
  | 'ACCEPT'
  | 'DECLINE';

/** SONG is also a track of an album. */
export type LikeContentType =
  | 'ALBUM'
  | 'COMPETITION'
  | 'ENTRY'
  | 'EVENT'
  | 'POST'
  | 'SONG'
  | 'VIDEO';

export type MediaType =
  | 'AUDIO'
  | 'VIDEO';

export type MediaVisibility =
  | 'PRIVATE'
  | 'PUBLIC'
  | 'SUBSCRIBERS';

/** Where a song or a video lies in a window of those that play. */
export type PlayPosition =
  | 'current'
  | 'next'
  | 'previous';

/** POST is also a comment, a reply or a person's profile. */
export type ReportContentType =
  | 'ALBUM'
  | 'COMPETITION'
  | 'EVENT'
  | 'POST'
  | 'SONG'
  | 'VIDEO';

/** POST is also an event, SONG also a track of an album. */
export type SavedContentType =
  | 'ALBUM'
  | 'PITCH'
  | 'PLEDGE'
  | 'POST'
  | 'SONG'
  | 'VIDEO';
