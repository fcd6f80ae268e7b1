import { skipToken, useQuery } from '@tanstack/react-query';
import { useDebounce } from '#/core/search/useDebounce';
import { isBrandUser } from '#/core/session/roles';
import { useArtistList } from '#/features/people/artists/queries';
import { PROFILE_QUERY_KEYS } from '#/features/profiles/records';
import { getProfile } from '#/features/profiles/service';

/** A list that is scrolled fast shows another person in a row before that: nobody is asked for on the way. */
const AT_REST_MS = 1000;

/** Artists and brands are. Anybody may have an artist's name, so it goes by the profile's id. */
export function useIsVerified(profileId: string): boolean {
  const { data: artists } = useArtistList();
  const isArtist = artists?.some(({ id }) => id === profileId) ?? false;
  const isOther = artists !== undefined && !isArtist;
  const isAtRest = useDebounce(profileId, AT_REST_MS) === profileId;
  const { data: profile } = useQuery({
    queryKey: PROFILE_QUERY_KEYS.detail(profileId, null),
    queryFn: isOther && isAtRest ? () => getProfile(profileId) : skipToken,
    // Nobody becomes a brand.
    staleTime: Number.POSITIVE_INFINITY,
  });
  return isArtist || isBrandUser(profile?.category);
}
