import { queryClient } from '#/core/query/queryClient';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useSwitches } from '#/core/query/switches';
import { useSession } from '#/core/session/sessionStore';
import { patchFeedPostBookmark } from '#/features/catalogue/feedPosts/cachedFeed';
import { PROFILE_QUERY_KEYS } from '#/features/profiles/records';
import { LIBRARY_QUERY_KEYS } from './records';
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
      if (!isSaved) removeFromLibrary(contentId);
      for (const queryKey of [LIBRARY_QUERY_KEYS.all, PROFILE_QUERY_KEYS.fanStats(profileId)]) {
        void refreshQueries({ queryKey });
      }
    },
  });
  return { isSaved: isOn, toggleSave: toggle };
}

/** From the lists that are on show, which stay as old as they are. */
function removeFromLibrary(contentId: string): void {
  for (const { queryKey, state } of queryClient
    .getQueryCache()
    .findAll({ queryKey: LIBRARY_QUERY_KEYS.all })) {
    queryClient.setQueryData<unknown>(
      queryKey,
      (cached: unknown) => (Array.isArray(cached) ? cached.filter(({ id }) => id !== contentId) : cached),
      { updatedAt: state.dataUpdatedAt },
    );
  }
}
