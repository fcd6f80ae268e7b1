import { graphqlRequest } from '#/core/api/graphql';
import type { ApiMessageBundleInput } from '#/core/api/operations.generated';
import { requireNoRefusal } from '#/core/api/requireSuccess';
import { GET_ARTIST_MESSAGE_BUNDLES_QUERY, UPDATE_ARTIST_MESSAGE_BUNDLES_MUTATION } from './documents';
import type { ArtistMessageBundle } from './records';

export async function getArtistMessageBundles(profileId: string): Promise<ArtistMessageBundle[]> {
  const answer = await graphqlRequest(GET_ARTIST_MESSAGE_BUNDLES_QUERY, { profileId });
  // Some servers call it a refusal that there are none yet.
  return answer.getArtistMessageBundles.bundles ?? [];
}

/** The list takes the place of the one before. Answers with it, and with the ids of new bundles, or with null. */
export async function updateArtistMessageBundles(
  profileId: string,
  bundles: ApiMessageBundleInput[],
): Promise<ArtistMessageBundle[] | null> {
  const input = { profileId, bundles };
  const answer = await graphqlRequest(UPDATE_ARTIST_MESSAGE_BUNDLES_MUTATION, { input });
  return requireNoRefusal(answer.updateArtistMessageBundles).bundles;
}
