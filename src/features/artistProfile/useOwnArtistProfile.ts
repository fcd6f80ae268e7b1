import { useQuery } from '@tanstack/react-query';
import { useSession } from '#/core/session/sessionStore';
import { getSavedArtistSetupDraft } from '#/features/accounts/onboarding/setupDrafts';
import { useArtistProfileStats, useProfile } from '#/features/profiles/queries';
import type { UserProfile } from '#/features/profiles/records';
import { getArtistProfileId } from '#/features/profiles/service';
import { type ArtistProfileView, buildOwnerArtistProfile } from './artistProfileView';
import { loadStateOf } from './loadState';
import { useArtistContent } from './useArtistContent';

/** The page of the artist who is signed in. It has no view until the profile is known. */
export function useOwnArtistProfile() {
  const profile = useProfile();
  const profileId = getArtistProfileId(profile.data, useSession().user?.profileId);
  const stats = useArtistProfileStats(profileId);
  const { content, states } = useArtistContent({ profileId, ownerId: null, isOwnerKnown: true });
  const saved = useSetupDraft(profile.data);

  const view: ArtistProfileView | undefined = profile.data && {
    ...buildOwnerArtistProfile(profile.data, saved),
    ...(stats.data && {
      followersCount: String(stats.data.followersCount),
      subscribersCount: String(stats.data.subscribersCount),
    }),
    ...content,
    profileId: profileId ?? undefined,
  };
  return { profile, view, states: { ...states, profile: loadStateOf(stats) } };
}

/** What the artist gave at set-up, for as long as the server doesn't tell it. */
function useSetupDraft(profile: UserProfile | undefined) {
  const isIncomplete = profile !== undefined && !(profile.profilePicture.trim() && profile.bio.trim());
  const { data: draft } = useQuery({
    enabled: isIncomplete,
    queryKey: ['artistSetupDraft', profile?.profileId],
    queryFn: () => getSavedArtistSetupDraft(profile?.profileId),
    gcTime: 0,
  });
  return { avatarUrl: draft?.profileUrl, bio: draft?.bio };
}
