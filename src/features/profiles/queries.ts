import { type QueryClient, skipToken, useMutation, useQueryClient } from '@tanstack/react-query';
import { onceMoreAfterLostAnswer } from '#/core/api/onceSender';
import { QUERY_KEYS } from '#/core/constants/queryKeys';
import { FRESH_MS } from '#/core/query/queryClient';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useLiveQuery } from '#/core/query/useReloadOnFocus';
import { useSession } from '#/core/session/sessionStore';
import { PROFILE_QUERY_KEYS, type UserProfile } from './records';
import {
  getArtistProfileStats,
  getFanProfileStats,
  getProfile,
  type ProfileChanges,
  updateProfile,
} from './service';

type Id = string | null;

/** They carry the names and pictures of those who have published, written or taken part. */
const SHOW_PEOPLE = [
  QUERY_KEYS.ARTISTS,
  QUERY_KEYS.FEED,
  QUERY_KEYS.COMMENTS,
  QUERY_KEYS.VIDEOS,
  QUERY_KEYS.COMPETITIONS,
  QUERY_KEYS.CURRENT_COMPETITIONS,
  QUERY_KEYS.TRENDING_TRACKS,
  QUERY_KEYS.RECENT_RELEASED_ALBUMS,
  QUERY_KEYS.SEARCH,
  QUERY_KEYS.PLEDGES,
  QUERY_KEYS.PITCHES,
];

/** The viewer's own profile, or somebody else's. Null asks for none. */
export function useProfile(profileId?: Id, userId?: Id) {
  const client = useQueryClient();
  const { user, isAuthenticated } = useSession();
  const ownId = user?.profileId || null;
  const id = (profileId === undefined ? ownId : profileId) || null;
  const isOwn = !id || !ownId || id === ownId;
  const ownerId = userId || (isOwn && user?.id) || null;

  return useLiveQuery({
    queryKey: PROFILE_QUERY_KEYS.detail(id, ownerId),
    queryFn: isAuthenticated && id ? () => getProfile(id, ownerId) : skipToken,
    // What is cached shows at once, and is always asked for anew: the profile may have changed on another screen.
    staleTime: 60_000,
    refetchOnMount: 'always',
    placeholderData: () => (id ? getCachedProfile(client, id) : undefined),
  });
}

/** The viewer's own, or somebody else's. Null asks for none. */
export function useFanProfileStats(profileId?: Id) {
  const { user, isAuthenticated } = useSession();
  const id = (profileId === undefined ? user?.profileId : profileId) || null;
  return useLiveQuery(
    {
      queryKey: PROFILE_QUERY_KEYS.fanStats(id),
      queryFn: isAuthenticated && id ? () => getFanProfileStats(id) : skipToken,
    },
    FRESH_MS,
  );
}

export function useArtistProfileStats(profileId: Id) {
  const { isAuthenticated } = useSession();
  return useLiveQuery(
    {
      queryKey: PROFILE_QUERY_KEYS.artistStats(profileId || null),
      queryFn: isAuthenticated && profileId ? () => getArtistProfileStats(profileId) : skipToken,
    },
    FRESH_MS,
  );
}

export function useUpdateProfile() {
  const { user } = useSession();
  const ownId = user?.profileId || null;
  return useMutation({
    mutationKey: [...PROFILE_QUERY_KEYS.all, 'update'],
    mutationFn: (changes: ProfileChanges) => updateProfile(changes, ownId),
    retry: onceMoreAfterLostAnswer,
    onSuccess: (profile, _changes, _, { client }) => {
      if (!ownId) return;
      client.setQueryData<UserProfile>(PROFILE_QUERY_KEYS.detail(ownId, user?.id ?? null), (cached) => ({
        ...cached,
        ...profile,
      }));
    },
    // Also after a failure: the answer alone may have been lost.
    onSettled: (_profile, _error, _changes, _, { client }) => {
      if (ownId) void invalidateProfileQueries(client, ownId);
      for (const root of SHOW_PEOPLE) void refreshQueries({ queryKey: [root] });
    },
  });
}

/** What is cached of a profile, whoever asked for it. */
export function getCachedProfile(client: QueryClient, profileId: string): UserProfile | undefined {
  const cached = client.getQueriesData<unknown>({ queryKey: [...PROFILE_QUERY_KEYS.all, profileId] });
  return cached.map(([, data]) => data).find(isProfile);
}

interface SetupFields {
  profileUrl?: string | null;
  bio?: string | null;
  link?: string | null;
}

/** Shows at once what a set-up has saved. Blank fields change nothing. */
export function applySetupFieldsToCachedProfile(
  client: QueryClient,
  profileId: Id,
  { profileUrl, bio, link }: SetupFields,
): Promise<void> {
  const entries = Object.entries({
    profilePicture: profileUrl?.trim(),
    bio: bio?.trim(),
    link: link?.trim(),
  });
  const changes = Object.fromEntries(entries.filter(([, text]) => text));
  if (profileId) {
    client.setQueriesData<unknown>({ queryKey: [...PROFILE_QUERY_KEYS.all, profileId] }, (cached: unknown) =>
      isProfile(cached) ? { ...cached, ...changes } : cached,
    );
  }
  return invalidateProfileQueries(client, profileId);
}

/** Without an id: all profiles and their statistics. */
export async function invalidateProfileQueries(client: QueryClient, profileId?: Id): Promise<void> {
  const { all, artistStats, fanStats } = PROFILE_QUERY_KEYS;
  const keys = profileId ? [[...all, profileId], artistStats(profileId), fanStats(profileId)] : [all];
  await Promise.all(keys.map((queryKey) => client.invalidateQueries({ queryKey })));
}

const isProfile = (data: unknown): data is UserProfile =>
  typeof data === 'object' && data !== null && 'id' in data;
