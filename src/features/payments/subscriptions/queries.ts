import { type Query, skipToken, useMutation, useQuery } from '@tanstack/react-query';
import { UNEXPLAINED_MESSAGE } from '#/core/api/appError';
import { sendAndCheck } from '#/core/api/onceSender';
import { queryClient } from '#/core/query/queryClient';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useLiveQuery, useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { refreshPayments } from '../refreshPayments';
import {
  ARTIST_SUBSCRIBERS_QUERY_KEY,
  type ArtistSubscription,
  MY_SUBSCRIPTIONS_QUERY_KEY,
  SUBSCRIPTION_PRICE_QUERY_KEYS,
  type SubscriptionPrice,
} from './records';
import {
  getArtistSubscribers,
  getArtistSubscriptionPrice,
  subscribeToArtist,
  unsubscribeFromArtist,
  updateArtistSubscriptionPrice,
} from './service';
import { askForMySubscriptions, setArtistSubscribed } from './subscribedArtists';

interface Options {
  enabled?: boolean;
  /** Asks again and again, for what is being paid elsewhere. */
  refetchInterval?: number | false | ((query: Query<ArtistSubscription[]>) => number | false);
}

export function useMySubscriptions({ enabled = true, refetchInterval = false }: Options = {}) {
  return useQuery({
    queryKey: MY_SUBSCRIPTIONS_QUERY_KEY,
    queryFn: enabled ? askForMySubscriptions : skipToken,
    refetchInterval,
  });
}

/** As they are now: what has been paid opens, and what has ended closes. */
export async function refetchMySubscriptions(): Promise<ArtistSubscription[]> {
  // One that is on its way may have been asked for too early.
  await queryClient.cancelQueries({ queryKey: MY_SUBSCRIPTIONS_QUERY_KEY });
  return queryClient.fetchQuery({
    queryKey: MY_SUBSCRIPTIONS_QUERY_KEY,
    queryFn: askForMySubscriptions,
    staleTime: 0,
  });
}

export function useArtistSubscribers(artistProfileId: string | null, search = '') {
  return useLiveQuery({
    queryKey: [...ARTIST_SUBSCRIBERS_QUERY_KEY, artistProfileId, search],
    queryFn: artistProfileId ? () => getArtistSubscribers(artistProfileId, search) : skipToken,
  });
}

export function useArtistSubscriptionPrice(profileId: string | null) {
  const price = useQuery({
    queryKey: SUBSCRIPTION_PRICE_QUERY_KEYS.byProfile(profileId),
    queryFn: profileId ? () => getArtistSubscriptionPrice(profileId) : skipToken,
    staleTime: 0,
  });
  return useReloadOnFocus(price);
}

export function useUpdateArtistSubscriptionPrice() {
  return useMutation({
    mutationFn: (change: { profileId: string; amount: number }) =>
      sendAndCheck(
        async () => {
          if (!(await updateArtistSubscriptionPrice(change))) throw new Error(UNEXPLAINED_MESSAGE);
        },
        async () => (await getArtistSubscriptionPrice(change.profileId))?.amount === change.amount,
      ),
    // Before the price has come anew, too.
    onSuccess: (_answer, { profileId, amount }, _, { client }) =>
      void client.setQueryData<SubscriptionPrice | null>(
        SUBSCRIPTION_PRICE_QUERY_KEYS.byProfile(profileId),
        (known) => known && { ...known, amount },
      ),
    onSettled: () => void refreshQueries({ queryKey: SUBSCRIPTION_PRICE_QUERY_KEYS.all }),
  });
}

interface Artist {
  /** The artist's profile id. */
  id: string;
  name: string;
}

/** What the answer opens is open everywhere at once. `requestId`: see `subscribeToArtist`. */
export async function subscribe(artist: Artist, requestId?: string) {
  try {
    const answer = await subscribeToArtist(artist.id, requestId);
    if (answer.hasAccess) keepAnswer(artist, answer);
    return answer;
  } finally {
    // Also after a failure: it may have been paid, and only the answer was lost.
    refreshPayments();
  }
}

/** What is paid for stays open until its end. */
export async function cancelSubscription(artist: Artist) {
  try {
    const answer = await unsubscribeFromArtist(artist.id);
    keepAnswer(artist, { ...answer, cancelAtPeriodEnd: true });
    return answer;
  } finally {
    void refreshQueries({ queryKey: MY_SUBSCRIPTIONS_QUERY_KEY });
  }
}

type Told = Pick<
  ArtistSubscription,
  'hasAccess' | 'isFree' | 'cancelAtPeriodEnd' | 'periodStart' | 'periodEnd' | 'paidThrough'
>;

function keepAnswer({ id, name }: Artist, answer: Told) {
  const { hasAccess, isFree, cancelAtPeriodEnd, periodStart, periodEnd, paidThrough } = answer;
  const told = { isFree, cancelAtPeriodEnd, periodStart, periodEnd, paidThrough, toldAt: Date.now() };
  setArtistSubscribed(name, hasAccess, { id, ...told });
}
