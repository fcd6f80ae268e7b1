import { isAnswerLost } from '#/core/api/onceSender';
import { queryClient } from '#/core/query/queryClient';
import { feedKeys } from '#/features/catalogue/feedPosts/records';

/** The server may have refused a reaction because the thing has been deleted meanwhile: then it leaves the feed, too. */
export function refreshAfterRefusal(error: unknown): void {
  if (!isAnswerLost(error)) void queryClient.invalidateQueries({ queryKey: feedKeys.all });
}
