import { useQuery } from '@tanstack/react-query';
import { commentsQuery, writtenWithoutListQuery } from './cachedComments';
import { type CommentedContent, countComments, type KnownComments } from './records';

/**
 * How many comments and replies a thing has: as a list said it, or as its comments say, whichever came later. Where no
 * list has said it, they are asked for once somebody looks at the thing; until then it is undefined.
 */
export function useCommentCount(
  content: CommentedContent,
  { comments, knownAt }: KnownComments,
  isLookedAt = false,
): number | undefined {
  const { data, dataUpdatedAt } = useQuery({
    ...commentsQuery(content),
    enabled: isLookedAt && knownAt === 0,
    select: countComments,
  });
  const { data: written = [] } = useQuery(writtenWithoutListQuery(content));
  const isTold = knownAt > 0 && comments !== undefined;
  if (data !== undefined && (!isTold || dataUpdatedAt > knownAt)) return data;
  if (!isTold) return undefined;
  const isNewer = ({ createdAt }: { createdAt: string }) => Date.parse(createdAt) > knownAt;
  return comments + (data === undefined ? countComments(written.filter(isNewer)) : 0);
}
