import { skipToken, useMutation, useQuery } from '@tanstack/react-query';
import { onceMoreAfterLostAnswer } from '#/core/api/onceSender';
import type { ApiMessageBundleInput } from '#/core/api/operations.generated';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { MESSAGE_BUNDLE_QUERY_KEYS } from './records';
import { getArtistMessageBundles, updateArtistMessageBundles } from './service';

export function useArtistMessageBundles(profileId: string | null) {
  const bundles = useQuery({
    queryKey: MESSAGE_BUNDLE_QUERY_KEYS.byProfile(profileId),
    queryFn: profileId ? () => getArtistMessageBundles(profileId) : skipToken,
    staleTime: 0,
  });
  return useReloadOnFocus(bundles);
}

interface BundlesChange {
  profileId: string;
  bundles: ApiMessageBundleInput[];
}

export function useUpdateArtistMessageBundles() {
  return useMutation({
    mutationFn: ({ profileId, bundles }: BundlesChange) => updateArtistMessageBundles(profileId, bundles),
    retry: onceMoreAfterLostAnswer,
    onSuccess: async (saved, { profileId }, _, { client }) => {
      const queryKey = MESSAGE_BUNDLE_QUERY_KEYS.byProfile(profileId);
      if (saved) client.setQueryData(queryKey, saved);
      // Until it is known what is stored, nothing can take its place.
      else await client.resetQueries({ queryKey });
    },
  });
}
