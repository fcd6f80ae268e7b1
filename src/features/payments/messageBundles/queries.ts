import { skipToken, useMutation, useQuery } from '@tanstack/react-query';
import { onceMoreAfterLostAnswer } from '#/core/api/onceSender';
import type { ApiMessageBundleInput } from '#/core/api/operations.generated';
import { refreshQueries } from '#/core/query/refreshQueries';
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
    async onSuccess(saved, { profileId }, _, { client }) {
      const queryKey = MESSAGE_BUNDLE_QUERY_KEYS.byProfile(profileId);
      // An answer on its way may still tell the former prices.
      await client.cancelQueries({ queryKey });
      if (saved) client.setQueryData(queryKey, saved);
      // Until it is known what is stored, nothing can take its place.
      else await client.resetQueries({ queryKey });
    },
    // The answer alone may have been lost.
    onError: (_error, { profileId }) =>
      void refreshQueries({ queryKey: MESSAGE_BUNDLE_QUERY_KEYS.byProfile(profileId) }),
  });
}
