import { graphqlRequest } from '#/core/api/graphql';
import { requireNoRefusal } from '#/core/api/requireSuccess';
import { resolveProfileId } from '#/features/profiles/service';
import {
  GET_ARTIST_SUBSCRIBERS_QUERY,
  GET_ARTIST_SUBSCRIPTION_PRICE_QUERY,
  MY_ARTIST_SUBSCRIPTIONS_QUERY,
  SUBSCRIBE_TO_ARTIST_MUTATION,
  UNSUBSCRIBE_FROM_ARTIST_MUTATION,
  UPDATE_ARTIST_SUBSCRIPTION_PRICE_MUTATION,
} from './documents';
import type { ArtistSubscriber, ArtistSubscription, SubscriptionPrice } from './records';

export async function getMyArtistSubscriptions(): Promise<ArtistSubscription[]> {
  const { myArtistSubscriptions } = await graphqlRequest(MY_ARTIST_SUBSCRIPTIONS_QUERY);
  return myArtistSubscriptions;
}

/**
 * Answers with access, with an invoice to pay, or with neither and a message that says why. A request that is repeated,
 * because its answer was lost, has the same id: servers may make something of it, or nothing.
 */
export async function subscribeToArtist(artistProfileId: string, requestId?: string) {
  return (await graphqlRequest(SUBSCRIBE_TO_ARTIST_MUTATION, { artistProfileId, requestId }))
    .subscribeToArtist;
}

export async function unsubscribeFromArtist(artistProfileId: string) {
  return (await graphqlRequest(UNSUBSCRIBE_FROM_ARTIST_MUTATION, { artistProfileId })).unsubscribeFromArtist;
}

export async function getArtistSubscribers(
  artistProfileId: string,
  search?: string,
): Promise<ArtistSubscriber[]> {
  const { getArtistSubscribers: answer } = await graphqlRequest(GET_ARTIST_SUBSCRIBERS_QUERY, {
    artistProfileId,
    search: search || undefined,
  });
  return answer.subscribers;
}

/** The viewer's own without an id. Null when the artist has set none. */
export async function getArtistSubscriptionPrice(
  profileId?: string | null,
): Promise<SubscriptionPrice | null> {
  const id = profileId ?? (await resolveProfileId());
  if (!id) return null;
  const { getArtistSubscriptionPrice: answer } = await graphqlRequest(GET_ARTIST_SUBSCRIPTION_PRICE_QUERY, {
    profileId: id,
  });
  return answer?.subscriptionPrice ?? null;
}

interface PriceChange {
  profileId?: string;
  /** Whole kroner. */
  amount: number;
  currency?: string;
}

export async function updateArtistSubscriptionPrice({ profileId, amount, currency }: PriceChange) {
  const id = profileId ?? (await resolveProfileId());
  if (!id) throw new Error('Profile not found');
  const input = { profileId: id, amount, ...(currency && { currency }) };
  const { updateArtistSubscriptionPrice: answer } = await graphqlRequest(
    UPDATE_ARTIST_SUBSCRIPTION_PRICE_MUTATION,
    { input },
  );
  return requireNoRefusal(answer).subscriptionPrice ?? null;
}
