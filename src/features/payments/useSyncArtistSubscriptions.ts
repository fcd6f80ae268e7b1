import { useEffect } from 'react';
import { AppState } from 'react-native';
import { addCachedNetworkListener } from '#/core/network/networkState';
import { getMyArtistSubscriptions } from './subscriptions/service';
import { replaceSubscribedArtists } from './subscriptions/subscribedArtists';

/**
 * Keeps the list of artists that the viewer subscribes to in step with the back end. Null is nobody; undefined means
 * that it isn't known yet. The list empties itself when the person leaves.
 */
export function useSyncArtistSubscriptions(userId: string | null | undefined): void {
  useEffect(() => (userId ? syncUntilAnswered() : undefined), [userId]);
}

/** After a failure it asks again when the network or the person returns. The function it gives back drops the answer. */
function syncUntilAnswered(): () => void {
  let isAsking = false;

  const sync = async () => {
    if (isAsking) return;
    isAsking = true;
    const askedAt = Date.now();
    try {
      const subscriptions = await getMyArtistSubscriptions();
      if (!isWanted) return;
      stop();
      ...
    } catch {
      isAsking = false;
    }
  };
}
