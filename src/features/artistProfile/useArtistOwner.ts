import { useSession } from '#/core/session/sessionStore';
import { useProfile } from '#/features/profiles/queries';

type Id = string | null | undefined;

/** The account to which an artist's profile belongs. Lists of what others have published are asked for with it. */
export function useArtistOwner(profileId: string | null, userId: Id) {
  const { user } = useSession();
  const isOwnProfile = profileId !== null && profileId === user?.profileId;
  const profile = useProfile(profileId, userId);
  const ownerId = isOwnProfile ? null : userId || profile.data?.userId || null;
  return {
    profile,
    isOwnProfile,
    /** Null for the viewer's own profile. */
    ownerId,
    /** False while the owner is still asked for: each list is asked for once, and not again with its owner. */
    isOwnerKnown: isOwnProfile || ownerId !== null || profile.isError,
  };
}
