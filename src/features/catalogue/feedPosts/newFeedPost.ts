import { toIsoCreatedAt } from '#/core/dates/createdAt';
import type { FeedAuthor } from './records';

interface Content {
  id: string;
  createdAt: unknown;
  isExclusive: boolean | null;
}

/** What a feed item of any kind starts with: nobody has liked, saved or commented on it yet. */
export function newFeedPost(content: Content, author: FeedAuthor) {
  const isExclusive = Boolean(content.isExclusive);
  return {
    id: content.id,
    author,
    createdAt: toIsoCreatedAt(content.createdAt),
    likes: 0,
    comments: 0,
    isLiked: false,
    isBookmarked: false,
    isExclusive,
    isPremiumLocked: isExclusive,
    knownAt: Date.now(),
  };
}
