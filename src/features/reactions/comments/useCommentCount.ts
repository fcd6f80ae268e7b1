import { useQuery } from '@tanstack/react-query';
import { commentsQuery } from './cachedComments';
import { type CommentedContent, countComments } from './records';

/** How many comments and replies a thing has: as a list said it, or as its comments say, whichever came later. */
export function useCommentCount(content: CommentedContent, known: { comments: number; knownAt: number }) {
  const { data, dataUpdatedAt } = useQuery({
    ...commentsQuery(content),
    enabled: false,
    select: countComments,
  });
  return data !== undefined && dataUpdatedAt > known.knownAt ? data : known.comments;
}
