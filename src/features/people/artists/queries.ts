import { type QueryKey, skipToken, useMutation, useQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '#/core/constants/queryKeys';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useLiveQuery } from '#/core/query/useReloadOnFocus';
import { useSession } from '#/core/session/sessionStore';
import { PROFILE_QUERY_KEYS } from '#/features/profiles/records';
import { ARTIST_QUERY_KEYS, type ArtistSummary } from './records';
import {
  createFollowArtist,
  getArtistFollowers,
  getArtistList,
  getFollowedArtistList,
  getTrendingArtists,
  getUnfollowedArtistList,
  unfollowArtist,
} from './service';

/** All artists. */
export function useArtistList({ enabled = true } = {}) {
  const { isAuthenticated } = useSession();
  return useQuery({
    enabled,
    queryKey: ARTIST_QUERY_KEYS.list,
    queryFn: isAuthenticated ? getArtistList : skipToken,
  });
}

/** Whom a profile follows; without an id, whom the viewer follows. */
export function useFollowedArtists(profileId?: string | null) {
  const { isAuthenticated, user } = useSession();
  const id = profileId || user?.profileId || null;
  return useQuery({
    queryKey: [...ARTIST_QUERY_KEYS.followed, id],
    queryFn: isAuthenticated && id ? () => getFollowedArtistList(id) : skipToken,
  });
}

/** Whom the viewer could still follow. */
export function useUnfollowedArtists() {
  const { isAuthenticated, user } = useSession();
  return useQuery({
    queryKey: [...ARTIST_QUERY_KEYS.unfollowed, user?.profileId ?? null],
    queryFn: isAuthenticated ? getUnfollowedArtistList : skipToken,
  });
}

export function useTrendingArtists(limit?: number, { enabled = true } = {}) {
  const { isAuthenticated } = useSession();
  return useQuery({
    enabled,
    queryKey: [...ARTIST_QUERY_KEYS.trending, limit ?? null],
    queryFn: isAuthenticated ? () => getTrendingArtists(limit) : skipToken,
  });
}

export function useArtistFollowers(artistProfileId: string | null) {
  const { isAuthenticated } = useSession();
  return useLiveQuery({
    queryKey: [...ARTIST_QUERY_KEYS.followers, artistProfileId],
    queryFn: isAuthenticated && artistProfileId ? () => getArtistFollowers(artistProfileId) : skipToken,
  });
}

export interface FollowOptions {
  /** Takes over from the refresh of the feed, for who would pull away the card under the person's finger. */
  onFeedChange?: () => void;
}

/** Takes the artist's profile id. Buttons that show the outcome at once use `useFollowing`. */
export function useCreateFollowArtist(options?: FollowOptions) {
  return useMutation({
    mutationFn: createFollowArtist,
    // Also after a failure: the answer alone may have been lost.
    onSettled: () => refreshWhatFollowsChange(options),
  });
}

/** Takes the artist's profile id. */
export function useUnfollowArtist(options?: FollowOptions) {
  const { user } = useSession();
  return useMutation({
    mutationFn: unfollowArtist,
    onSuccess: (_answer, artistId, _, { client }) => {
      const followedByViewer = [...ARTIST_QUERY_KEYS.followed, user?.profileId];
      client.setQueryData<ArtistSummary[]>(
        followedByViewer,
        (artists) => artists?.filter(({ id }) => id !== artistId),
        // It's still the old list: what it says of other artists is no newer than before.
        { updatedAt: client.getQueryState(followedByViewer)?.dataUpdatedAt },
      );
    },
    onSettled: () => refreshWhatFollowsChange(options),
  });
}

function refreshWhatFollowsChange({ onFeedChange }: FollowOptions = {}): void {
  const keys: QueryKey[] = [
    ...Object.values(ARTIST_QUERY_KEYS),
    [...PROFILE_QUERY_KEYS.all, 'fan-stats'],
    [...PROFILE_QUERY_KEYS.all, 'artist-stats'],
  ];
  if (onFeedChange) onFeedChange();
  else keys.push([QUERY_KEYS.FEED]);
  for (const queryKey of keys) void refreshQueries({ queryKey });
}
