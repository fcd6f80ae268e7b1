import { AppError, UNEXPLAINED_MESSAGE } from '#/core/api/appError';
import { graphqlRequest } from '#/core/api/graphql';
import { messageOf } from '#/core/api/messageOf';
import type { ApiUpdateProfileInput } from '#/core/api/operations.generated';
import { requireNoRefusal } from '#/core/api/requireSuccess';
import { getOnboardingProfileId, saveOnboardingProfileId } from '#/core/session/onboardingProfileId';
import { rememberPerson } from '#/core/session/personLeaves';
import { useSessionStore } from '#/core/session/sessionStore';
import {
  GET_ARTIST_PROFILE_STATS_QUERY,
  GET_FAN_PROFILE_STATS_QUERY,
  GET_PROFILE_QUERY,
  UPDATE_PROFILE_MUTATION,
} from './documents';
import { mapProfile } from './mappers';
import type { ArtistProfileStats, FanProfileStats, UserProfile } from './records';

type Id = string | null | undefined;

/** The viewer's own profile: the session's, else the one being set up. The stored id follows the session's. */
export async function resolveProfileId(): Promise<string | null> {
  const isStillHere = rememberPerson();
  const own = useSessionStore.getState().session?.user.profileId || null;
  const stored = await getOnboardingProfileId();
  if (!isStillHere()) return null;
  if (own && own !== stored) {
    saveOnboardingProfileId(own).catch((error: unknown) => {
      console.error('The profile id could not be stored', messageOf(error));
    });
  }
  return own ?? stored;
}

export async function requireProfileId(profileId?: Id): Promise<string> {
  const id = profileId ?? (await resolveProfileId());
  if (!id) throw new Error('Profile ID is required.');
  return id;
}

export async function getProfile(profileId?: Id, userId?: Id): Promise<UserProfile> {
  const id = await requireProfileId(profileId);
  const { getProfile: answer } = await graphqlRequest(GET_PROFILE_QUERY, {
    profileId: id,
    ...(userId && { userId }),
  });
  return mapProfile(answer, id);
}

export async function getFanProfileStats(profileId?: Id): Promise<FanProfileStats> {
  const id = await requireProfileId(profileId);
  return (await graphqlRequest(GET_FAN_PROFILE_STATS_QUERY, { profileId: id })).getProfileStats;
}

export async function getArtistProfileStats(profileId: string): Promise<ArtistProfileStats> {
  return (await graphqlRequest(GET_ARTIST_PROFILE_STATS_QUERY, { profileId })).getArtistProfileStats;
}

export type ProfileChanges = Omit<ApiUpdateProfileInput, 'profileId'>;

/** Answers with the profile as it is now. A refusal fails with the server's words. */
export async function updateProfile(changes: ProfileChanges, profileId?: Id): Promise<UserProfile> {
  const id = await requireProfileId(profileId);
  const input = { ...changes, profileId: id };
  const { updateProfile: answer } = await graphqlRequest(UPDATE_PROFILE_MUTATION, { input });
  const { profile } = requireNoRefusal(answer);
  if (!profile) throw new AppError({ message: UNEXPLAINED_MESSAGE, code: 'GRAPHQL_ERROR' });
  return mapProfile(profile, id);
}

/** Null when all that is known is the user's id, which is no profile's. */
export function getArtistProfileId(profile: Partial<UserProfile> | null | undefined, fallback?: Id) {
  const id = profile?.profileId || profile?.id || fallback || null;
  return id && id === profile?.userId ? null : id;
}
