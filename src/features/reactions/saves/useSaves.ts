import { queryClient } from '#/core/query/queryClient';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useSwitch, useSwitches } from '#/core/query/switches';
import { useSession } from '#/core/session/sessionStore';
import { patchFeedPostBookmark } from '#/features/catalogue/feedPosts/cachedFeed';
import { PROFILE_QUERY_KEYS } from '#/features/profiles/records';
import { refreshAfterRefusal } from '../refreshAfterRefusal';
import { LIBRARY_QUERY_KEYS } from './records';
import { type SavedThing, saveContent, unsaveContent } from './service';

interface Saves {
  contentType: SavedThing['contentType'];
  /** What the server said last, and when it was asked. */
  isKnownSaved: (id: string) => boolean;
  knownAt: number;
}

interface Save extends Omit<Saves, 'isKnownSaved'> {
  contentId: string;
  isKnownSaved: boolean;
}

/** Whether the viewer keeps one thing in the library. */
export function useSave({ contentId, contentType, isKnownSaved, knownAt }: Save) {
  const saving = useSaving(contentType);
  const { isOn, toggle } = useSwitch({ ...saving, id: contentId, isKnownOn: isKnownSaved, knownAt });
  return { isSaved: isOn, toggleSave: toggle };
}

/** What the viewer keeps in the library, of one kind: for lists that ask about many. */
export function useSaves({ contentType, isKnownSaved, knownAt }: Saves) {
  const { isOn, toggle } = useSwitches({ ...useSaving(contentType), isKnownOn: isKnownSaved, knownAt });
  return { isSaved: isOn, toggleSave: toggle };
}

function useSaving(contentType: Saves['contentType']) {
  const profileId = useSession().user?.profileId ?? '';
  return {
    kind: `save ${contentType}`,
    send: (contentId: string, isSaved: boolean) => setSaved({ profileId, contentId, contentType }, isSaved),
  };
}

async function setSaved(thing: SavedThing, isSaved: boolean): Promise<void> {
  const { profileId, contentId } = thing;
  try {
    await (isSaved ? saveContent : unsaveContent)(thing);
    // For the next start of the app, which begins with the stored feed.
    patchFeedPostBookmark(contentId, isSaved);
    if (!isSaved) removeFromLibrary(contentId);
  } catch (error) {
    refreshAfterRefusal(error);
    throw error;
  } finally {
    // Also after a failure: the answer alone may have been lost.
    for (const queryKey of [LIBRARY_QUERY_KEYS.all, PROFILE_QUERY_KEYS.fanStats(profileId)]) {
      void refreshQueries({ queryKey });
    }
  }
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
