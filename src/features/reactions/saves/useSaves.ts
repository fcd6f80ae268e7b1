import { QUERY_KEYS } from '#/core/constants/queryKeys';
import { queryClient } from '#/core/query/queryClient';
import { useSwitches } from '#/core/query/switches';
import { useSession } from '#/core/session/sessionStore';
import { patchFeedPostBookmark } from '#/features/catalogue/feedPosts/cachedFeed';
import { PROFILE_QUERY_KEYS } from '#/features/profiles/records';
import { type SavedThing, saveContent, unsaveContent } from './service';

interface Saves {
  contentType: SavedThing['contentType'];
  /** What the server said last, and when. */
  isKnownSaved: (id: string) => boolean;
  knownAt: number;
}

/** What the viewer keeps in the library, of one kind. */
export function useSaves({ contentType, isKnownSaved, knownAt }: Saves) {
  const profileId = useSession().user?.profileId ?? '';
  const { isOn, toggle } = useSwitches({
    kind: `save ${contentType}`,
    isKnownOn: isKnownSaved,
    knownAt,
    send: async (contentId, isSaved) => {
      await (isSaved ? saveContent : unsaveContent)({ profileId, contentId, contentType });
      // For the next start of the app, which begins with the stored feed.
      patchFeedPostBookmark(contentId, isSaved);
      void queryClient.invalidateQueries({ queryKey: [QUERY_KEYS.LIBRARY] });
      void queryClient.invalidateQueries({ queryKey: PROFILE_QUERY_KEYS.fanStats(profileId) });
    },
  });
  return { isSaved: isOn, toggleSave: toggle };
}
