import { useQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '#/core/constants/queryKeys';
import { queryClient } from '#/core/query/queryClient';
import { PROFILE_QUERY_KEYS } from '#/features/profiles/records';
import { type ArtistSubscription, MY_SUBSCRIPTIONS_QUERY_KEY } from './records';
import { getMyArtistSubscriptions } from './service';

type Subscriptions = readonly ArtistSubscription[];

const getKnown = () => queryClient.getQueryData<Subscriptions>(MY_SUBSCRIPTIONS_QUERY_KEY);

/** The one that runs. Lists can also hold former ones to the same artist. */
export function findSubscription(
  subscriptions: Subscriptions | undefined,
  profileId: string | null | undefined,
): ArtistSubscription | undefined {
  const own = subscriptions?.filter(({ artistProfileId }) => artistProfileId === profileId) ?? [];
  return own.find(({ hasAccess }) => hasAccess) ?? own[0];
}

/** Names are the same whatever their case and outer blanks. */
export const resolveSubscriptionKey = (name: string): string => name.trim().toLowerCase();

/** Artists share names. So where the id is known, it alone decides. */
function isOpen(subscriptions: Subscriptions, name: string, profileId?: string | null): boolean {
  const key = resolveSubscriptionKey(name);
  const isSought = ({ artistProfileId, artistName, artistUsername }: ArtistSubscription) =>
    profileId
      ? artistProfileId === profileId
      : key !== '' && resolveSubscriptionKey(artistName || artistUsername || '') === key;
  return subscriptions.some((known) => known.hasAccess && isSought(known));
}

const openIds = (subscriptions: Subscriptions) =>
  subscriptions.filter(({ hasAccess }) => hasAccess).map(({ artistProfileId }) => artistProfileId);

const versionOf = (subscriptions: Subscriptions) => openIds(subscriptions).sort().join('|');

/** Follows what is known, and asks for nothing: `useSyncArtistSubscriptions` does. */
function useKnown<Answer>(select: (subscriptions: Subscriptions) => Answer): Answer {
  const { data } = useQuery({
    queryKey: MY_SUBSCRIPTIONS_QUERY_KEY,
    queryFn: askForMySubscriptions,
    enabled: false,
    select,
  });
  return data ?? select([]);
}

/** Whether what this artist keeps for subscribers is open to the viewer. */
export const useArtistSubscription = (name: string, profileId?: string | null): boolean =>
  useKnown((subscriptions) => isOpen(subscriptions, name, profileId));

/** The same, but not for a subscription that has been cancelled and is only open until its end. */
export const useRunningSubscription = (name: string, profileId?: string | null): boolean =>
  useKnown((subscriptions) =>
    isOpen(
      subscriptions.filter(({ cancelAtPeriodEnd }) => !cancelAtPeriodEnd),
      name,
      profileId,
    ),
  );

export const useSubscribedArtistsCount = (): number =>
  useKnown((subscriptions) => openIds(subscriptions).length);

/** Another text whenever the set of artists is another. */
export const useSubscribedArtistsVersion = (): string => useKnown(versionOf);

/** Doesn't follow changes: components take `useArtistSubscription`, or `useSubscribedArtistsVersion` beside it. */
export const isArtistSubscribed = (name: string, profileId?: string | null): boolean =>
  isOpen(getKnown() ?? [], name, profileId);

export async function askForMySubscriptions(): Promise<ArtistSubscription[]> {
  const askedAt = Date.now();
  const listed = await getMyArtistSubscriptions();
  const known = getKnown();
  const subscriptions = withAnswers(listed, known);
  // Before the first answer nothing was known here, and what else has loaded knew the subscriptions already. A list that
  // is just being fetched was asked for at about the same moment.
  if (known && versionOf(known) !== versionOf(subscriptions)) {
    refreshContent({ since: askedAt, cancelRefetch: false });
  }
  return subscriptions;
}

/** A list can be behind what an answer has told. The answer holds until a list says the same, or for so long. */
const ANSWER_HOLDS_MS = 5 * 60_000;

function withAnswers(listed: Subscriptions, known: Subscriptions = []): ArtistSubscription[] {
  const isNewer = (told: ArtistSubscription) =>
    Date.now() - (told.toldAt ?? 0) < ANSWER_HOLDS_MS &&
    standingOf(findSubscription(listed, told.artistProfileId)) !== standingOf(told);
  return known.filter(isNewer).reduce(withSubscription, [...listed]);
}

function standingOf(subscription: ArtistSubscription | undefined): 'none' | 'running' | 'ending' {
  if (!subscription?.hasAccess) return 'none';
  return subscription.cancelAtPeriodEnd ? 'ending' : 'running';
}

/** In the place of the one to the same artist, or as the last. */
function withSubscription(subscriptions: Subscriptions, changed: ArtistSubscription): ArtistSubscription[] {
  const former = findSubscription(subscriptions, changed.artistProfileId);
  return former ? subscriptions.map((one) => (one === former ? changed : one)) : [...subscriptions, changed];
}

/** To be called after the server has confirmed it, with whatever else it has told. */
export function setArtistSubscribed(
  name: string,
  isSubscribed: boolean,
  { id, ...told }: { id: string } & Partial<ArtistSubscription>,
): void {
  // An answer that is on its way may not know of it.
  void queryClient.cancelQueries({ queryKey: MY_SUBSCRIPTIONS_QUERY_KEY });
  const known = getKnown() ?? [];
  const former = findSubscription(known, id) ?? newSubscription(name, id);
  const subscriptions = withSubscription(known, { ...former, ...told, hasAccess: isSubscribed });
  queryClient.setQueryData(MY_SUBSCRIPTIONS_QUERY_KEY, subscriptions);
  if (versionOf(known) !== versionOf(subscriptions)) {
    refreshContent({ since: Date.now(), cancelRefetch: true });
  }
}

/** Until the list has come anew. */
const newSubscription = (artistName: string, artistProfileId: string): ArtistSubscription => ({
  id: artistProfileId,
  artistProfileId,
  artistName,
  artistUsername: null,
  artistPicture: null,
  isFree: false,
  isPaid: false,
  status: null,
  message: null,
  cancelAtPeriodEnd: false,
  periodStart: null,
  periodEnd: null,
  paidThrough: null,
  hasAccess: false,
  invoiceUrl: null,
});

/**
 * To non-subscribers the server gives no streams and no sharp pictures: answers from before the change lack them. The
 * statistics count subscriptions.
 */
const CHANGES_WITH_SUBSCRIPTIONS = [
  PROFILE_QUERY_KEYS.artistStats(null).slice(0, 2),
  PROFILE_QUERY_KEYS.fanStats(null).slice(0, 2),
  [QUERY_KEYS.FEED],
  [QUERY_KEYS.POSTS],
  [QUERY_KEYS.VIDEOS],
  [QUERY_KEYS.ALBUMS],
  [QUERY_KEYS.COMPETITIONS],
  [QUERY_KEYS.EVENTS],
  [QUERY_KEYS.TRENDING_TRACKS],
  [QUERY_KEYS.CURRENT_COMPETITIONS],
  [QUERY_KEYS.LIBRARY],
] as const;

function refreshContent({ since, cancelRefetch }: { since: number; cancelRefetch: boolean }): void {
  for (const queryKey of CHANGES_WITH_SUBSCRIPTIONS) {
    queryClient.invalidateQueries(
      { queryKey, predicate: ({ state }) => state.dataUpdatedAt <= since },
      { cancelRefetch },
    );
  }
}
