import { useLocalSearchParams } from 'expo-router';
import { getRouteParam } from '#/core/navigation/parameters';
import { getOtherParticipantId, useParticipantId } from '#/features/chat/participants';
import { getSelectedArtist } from '#/features/profiles/selectedArtist';
import type { KnownArtist } from './useFeedArtistProfile';

/** The route says who it is, and the screen before how the artist looks. */
export function useOpenedArtist(): KnownArtist {
  const params = useLocalSearchParams();
  const named = getRouteParam(params.profileId) || getRouteParam(params.id);
  // A link may name the viewer's conversation with the artist instead.
  const profileId = getOtherParticipantId(named, useParticipantId()) ?? named;
  const selected = getSelectedArtist(profileId);
  return {
    profileId,
    userId: getRouteParam(params.userId) || selected?.userId,
    name: selected?.name || getRouteParam(params.name) || '',
    avatar: selected?.avatar,
  };
}
