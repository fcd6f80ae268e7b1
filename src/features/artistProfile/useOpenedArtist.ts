import { useLocalSearchParams } from 'expo-router';
import { getRouteParam } from '#/core/navigation/parameters';
import { getSelectedArtist } from '#/features/profiles/selectedArtist';
import type { KnownArtist } from './useFeedArtistProfile';

/** The route says who it is, and the screen before how the artist looks. */
export function useOpenedArtist(): KnownArtist {
  const params = useLocalSearchParams();
  const profileId = getRouteParam(params.profileId) || getRouteParam(params.id);
  const selected = getSelectedArtist(profileId);
  return {
    profileId,
    userId: getRouteParam(params.userId) || selected?.userId,
    name: selected?.name || getRouteParam(params.name) || '',
    avatar: selected?.avatar,
  };
}
