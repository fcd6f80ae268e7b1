import { useEffect } from 'react';
import { AppState } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { untilItHasCome } from '#/core/query/pauses';
import { queryClient } from '#/core/query/queryClient';
import { useMySubscriptions } from './queries';
import { MY_SUBSCRIPTIONS_QUERY_KEY } from './records';

/**
 * Keeps the list of artists that the viewer subscribes to in step with the back end: asked for until it has come, and
 * again whenever the app becomes active, since one also pays and cancels elsewhere. Without a user, nothing
 * is asked for. The list empties itself when the person leaves.
 */
export function useSyncArtistSubscriptions(userId: string | null | undefined): void {
  const isSignedIn = Boolean(userId);
  const { error } = useMySubscriptions({
    enabled: isSignedIn,
    refetchInterval: untilItHasCome,
  });

  useEffect(() => {
    if (error) console.warn('Subscriptions could not be loaded', messageOf(error));
  }, [error]);

  useEffect(() => {
    if (!isSignedIn) return;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') queryClient.invalidateQueries({ queryKey: MY_SUBSCRIPTIONS_QUERY_KEY });
    });
    return () => subscription.remove();
  }, [isSignedIn]);
}
