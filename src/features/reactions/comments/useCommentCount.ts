import { useQuery } from '@tanstack/react-query';
import { commentsQuery } from './cachedComments';
import { type CommentedContent, countComments, type KnownComments } from './records';

/**
 * How many comments and replies a thing has: as a list said it, or as its comments say, whichever came later. Where no
 * list has said it, they are asked for once somebody looks at the thing.
 */
export function useCommentCount(content: CommentedContent, known: KnownComments, isLookedAt = false) {
  const { data, dataUpdatedAt } = useQuery({
    ...commentsQuery(content),
    enabled: isLookedAt && known.knownAt === 0,
    select: countComments,
  });
  return data !== undefined && dataUpdatedAt > known.knownAt ? data : known.comments;
}
