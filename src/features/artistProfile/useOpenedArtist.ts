import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { getRouteParam } from '#/core/navigation/parameters';
import { consumeSelectedArtist } from '#/features/profiles/selectedArtist';
import type { KnownArtist } from './useFeedArtistProfile';

/** The route says who it is. The screen before has handed over how the artist looks. */
export function useOpenedArtist(): KnownArtist {
  const params = useLocalSearchParams();
  const [handedOver] = useState(consumeSelectedArtist);
  const routeId = getRouteParam(params.profileId) || getRouteParam(params.id);
  const selected = routeId && handedOver?.id !== routeId ? null : handedOver;
  return {
    profileId: routeId || selected?.id,
    userId: getRouteParam(params.userId) || selected?.userId,
    name: selected?.name || getRouteParam(params.name) || '',
    avatar: selected?.avatar,
  };
}
