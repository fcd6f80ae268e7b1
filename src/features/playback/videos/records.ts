/** A video as the large player shows it. */
export interface PlayableVideo {
  id: string;
  /** What the server knows it as: a post whose first file is a video plays, too. */
  kind: 'VIDEO' | 'POST';
  profileId: string;
  title: string;
  /** Never empty. */
  artist: string;
  coverUri: string | null;
  /** Signed. Null while it isn't known, and for good when the viewer may not see the video. */
  videoUrl: string | null;
  /** Missing where nobody has told it, as `comments` is. */
  likes?: number;
  comments?: number;
  isBookmarked: boolean;
  /** When somebody was asked for all this, as a time stamp. */
  knownAt: number;
}

/** What plays, and what would come after it. */
export interface PlayWindow {
  /** Null when there is no such video. */
  current: PlayableVideo | null;
  next: PlayableVideo | null;
}
