import { findReachable } from '../content/reachable';
import type { RequestContext } from '../graphql/context';
import type { LikeContentType } from '../graphql/resolvers.generated';
import type { Profile } from '../profiles/records';
import { notify } from './notify';

interface Content {
  contentId: string;
  type: LikeContentType;
}

/** Tells whoever made something that somebody likes it. */
export function notifyOfLike(context: RequestContext, content: Content, by: Profile): void {
  const { makerId, name, ...about } = whatIsKnownOf(context, content);
  notify(context, makerId, { by, does: `liked your ${name}`, type: 'like', ...about, isOnce: true });
}

export function notifyOfComment(context: RequestContext, content: Content, by: Profile, text: string): void {
  const { makerId, name, contentId, data } = whatIsKnownOf(context, content);
  const told = { contentId, data: { ...data, quote: text } };
  notify(context, makerId, { by, does: `commented on your ${name}`, type: 'comment', ...told });
}

/** Tells whoever wrote a comment that somebody has answered it. */
export function notifyOfReply(
  context: RequestContext,
  comment: Content & { profileId: string },
  by: Profile,
  text: string,
): void {
  const { contentId, data } = whatIsKnownOf(context, comment);
  // What was answered is the comment; the content only says where it stands.
  const told = { contentId, data: { ...data, quote: text } };
  notify(context, comment.profileId, { by, does: 'replied to your comment', type: 'reply', ...told });
}

function whatIsKnownOf(context: RequestContext, { contentId, type }: Content) {
  const entry = type === 'ENTRY' ? context.database.competitionEntries.get(contentId) : null;
  const content = findReachable(context, type, contentId);
  const title = content && 'title' in content ? String(content.title) : null;
  return {
    makerId: entry?.profileId ?? content?.profileId ?? '',
    name: entry ? 'competition entry' : type.toLowerCase(),
    contentId,
    data: {
      contentId,
      contentKind: type.toLowerCase(),
      competitionId: entry?.competitionId,
      detail: title,
    },
  };
}
