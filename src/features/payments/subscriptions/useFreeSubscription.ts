import { useNavigation } from 'expo-router';
import { useSwitch } from '#/core/query/switches';
import { useTranslation } from '#/core/texts/I18nProvider';
import { cancelSubscription, subscribe } from './queries';
import { useRunningSubscription } from './subscribedArtists';
import { useSubscribeToArtist } from './useSubscribeToArtist';

interface Artist {
  /** The artist's profile id; null while it isn't known. */
  id: string | null;
  name: string;
}

/**
 * For artists and brands, who pay nothing: one press subscribes, the next one ends it. Who doesn't get access that way
 * comes to the screen that tells more.
 */
export function useFreeSubscription({ id, name }: Artist) {
  const t = useTranslation('Feed.subscription.errors');
  const navigation = useNavigation();
  const openSubscription = useSubscribeToArtist();
  const isKnownSubscribed = useRunningSubscription(name, id);
  const { isOn, toggle } = useSwitch({
    kind: 'subscribe',
    id: id ?? '',
    isKnownOn: isKnownSubscribed,
    // The list of subscribed artists follows every change at once: it always knows better than what was wanted.
    knownAt: Number.MAX_VALUE,
    send: async (artistId, isWanted) => {
      if (!isWanted) {
        // Some servers leave it open for a while.
        await cancelSubscription({ id: artistId, name });
        return;
      }
      const { hasAccess, message } = await subscribe({ id: artistId, name });
      if (hasAccess) return;
      if (navigation.isFocused()) openSubscription(name, { id: artistId });
      throw new Error(message || t('subscribeFailed'));
    },
  });
  return {
    isSubscribed: id === null ? isKnownSubscribed : isOn,
    toggleSubscription: () => {
      if (id !== null) void toggle();
    },
  };
}
