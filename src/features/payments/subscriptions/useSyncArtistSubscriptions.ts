import { useEffect } from 'react';
import { AppState } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { addCachedNetworkListener } from '#/core/network/networkState';
import { getMyArtistSubscriptions } from './service';
import { replaceSubscribedArtists } from './subscribedArtists';

/**
 * Fills the list of artists that the viewer subscribes to from the back end, once for each person. Null is nobody;
 * undefined means that it isn't known yet. The list empties itself when the person leaves.
 */
export function useSyncArtistSubscriptions(userId: string | null | undefined): void {
  useEffect(() => (userId ? askUntilAnswered() : undefined), [userId]);
}

/** After a failure it asks again as soon as the network or the person is back. Returns what ends it. */
function askUntilAnswered(): () => void {
  let isAsking = false;
  let shouldAskAgain = false;
  let hasEnded = false;

  const ask = async () => {
    // The running request may still hang on the network that is gone.
    shouldAskAgain = isAsking;
    if (isAsking) return;
    isAsking = true;
    const askedAt = Date.now();
    try {
      const subscriptions = await getMyArtistSubscriptions();
      if (hasEnded) return;
      const artists = subscriptions
        .filter(({ hasAccess }) => hasAccess)
        .map(({ artistProfileId, artistName, artistUsername }) => ({
          id: artistProfileId,
          name: artistName || artistUsername || artistProfileId,
        }));
      replaceSubscribedArtists(artists, askedAt);
      end();
    } catch (error) {
      console.warn('Subscriptions could not be loaded', messageOf(error));
    }
    isAsking = false;
    if (shouldAskAgain && !hasEnded) ask();
  };

  const stopListening = addCachedNetworkListener(({ isOnline }) => {
    if (isOnline) ask();
  });
  const appStates = AppState.addEventListener('change', (state) => {
    if (state === 'active') ask();
  });
  const end = () => {
    hasEnded = true;
    stopListening();
    appStates.remove();
  };

  ask();
  return end;
}
