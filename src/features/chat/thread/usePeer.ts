import { skipToken, useQuery } from '@tanstack/react-query';
import { isArtistRole, isBrandUser } from '#/core/session/roles';
import { findRole } from '#/features/people/roles/findRole';
import { useProfile } from '#/features/profiles/queries';
import { PROFILE_QUERY_KEYS } from '#/features/profiles/records';
import { useConversations } from '../useConversations';

/** The other one in a conversation. */
export interface Peer {
  /** The profile's id. */
  id: string;
  name: string;
  /** An address; empty without a picture. */
  avatar: string;
  isVerified: boolean;
}

/** Who somebody is says the conversation or the profile. What a link tells is shown only until one of them is there. */
export function usePeer(
  conversationId: string,
  peerId: string,
  told: { name?: string; avatar?: string },
): Peer {
  const { data: profile } = useProfile(peerId);
  const isUntold = profile?.category === '';
  const { data: foundRole } = useQuery({
    queryKey: [...PROFILE_QUERY_KEYS.all, 'role', peerId],
    queryFn: isUntold ? () => findRole(peerId) : skipToken,
  });
  const role = foundRole ?? profile?.category;
  const conversation = useConversations()?.find(({ id }) => id === conversationId);
  const isKnown = Boolean(profile || conversation);
  return {
    id: peerId,
    name:
      profile?.fullName ||
      profile?.username ||
      conversation?.participantNames[peerId] ||
      (!isKnown && told.name) ||
      '',
    avatar:
      profile?.profilePicture || conversation?.participantAvatars[peerId] || (!isKnown && told.avatar) || '',
    isVerified: (isArtistRole(role) && profile?.isVerified !== false) || isBrandUser(role),
  };
}
