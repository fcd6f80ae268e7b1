import type { Href } from 'expo-router';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { resolveConversationId } from '#/features/chat/participants';

type Params = Record<string, string | string[] | undefined>;

/** They only say what to show until the screen has loaded. */
const LABELS: readonly string[] = ['name', 'avatar', 'title', 'artist', 'artistName', 'competitionTitle'];

/** Whether a press would only put a second copy of the open screen on top of it. */
export function isOnShow(
  href: Href,
  open: { pathname: string; params: Params },
  participantId: string,
): boolean {
  if (typeof href === 'string' || href.pathname !== open.pathname) return false;
  const wanted = (href.params ?? {}) as Params;
  if (href.pathname === ROUTES.DIRECT_MESSAGE) {
    // Who has come from a profile or a purchase has the thread open by the other person's id.
    const conversationOf = ({ id, profileId }: Params) =>
      resolveConversationId(getRouteParam(id) || getRouteParam(profileId), participantId);
    return conversationOf(wanted) === conversationOf(open.params);
  }
  return Object.entries(wanted).every(
    ([key, value]) => LABELS.includes(key) || getRouteParam(value) === getRouteParam(open.params[key]),
  );
}
