import { graphqlRequest } from '#/core/api/graphql';
import { MY_ARTIST_SUBSCRIPTIONS_QUERY } from './documents';
import type { ArtistSubscription } from './records';

export async function getMyArtistSubscriptions(): Promise<ArtistSubscription[]> {
  const { myArtistSubscriptions } = await graphqlRequest(MY_ARTIST_SUBSCRIPTIONS_QUERY);
  return myArtistSubscriptions ?? [];
}
