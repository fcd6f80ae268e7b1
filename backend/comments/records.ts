import type { CommentContentType } from '../graphql/enums.generated';

export interface Comment {
  id: string;
  /** What it is about, also in a reply. */
  contentId: string;
  type: CommentContentType;
  /** The comment that a reply answers. */
  repliesTo: string | null;
  profileId: string;
  text: string;
  createdAt: string;
}
