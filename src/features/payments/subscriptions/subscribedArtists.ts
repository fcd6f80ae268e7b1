import { create } from 'zustand';
import { QUERY_KEYS } from '#/core/constants/queryKeys';
import { queryClient } from '#/core/query/queryClient';
import { onPersonLeaves } from '#/core/session/personLeaves';
import { PROFILE_QUERY_KEYS } from '#/features/profiles/records';

/** An artist to whose exclusive content the signed-in person has access. */
export interface SubscribedArtist {
  name: string;
  /** The artist's profile id, unless whoever reported the subscription didn't know it. */
  id?: string | null;
}

type Artists = readonly SubscribedArtist[];
type Change = (artists: Artists) => Artists;

const useRegistry = create<{ artists: Artists }>(() => ({ artists: [] }));

/** Subscribed and cancelled on this device, with the moment: an answer of the server may be older. */
let localChanges: { at: number; change: Change }[] = [];

/** Before the server's first answer the list says nothing, and what else has loaded knew the subscriptions already. */
let isFilled = false;

onPersonLeaves(() => {
  localChanges = [];
  isFilled = false;
  useRegistry.setState({ artists: [] });
});

/** Names are the same whatever their case and outer blanks. */
export const resolveSubscriptionKey = (name: string): string => name.trim().toLowerCase();

/** Artists share names. So where both ids are known, they alone decide. */
function isSameArtist(a: SubscribedArtist, b: SubscribedArtist): boolean {
  if (a.id && b.id) return a.id === b.id;
  const key = resolveSubscriptionKey(a.name);
  return key !== '' && key === resolveSubscriptionKey(b.name);
}

function withArtist(artists: Artists, added: SubscribedArtist): Artists {
  if (!resolveSubscriptionKey(added.name)) return artists;
  const others = artists.filter((artist) => !isSameArtist(artist, added));
  // What is known only by name gives way to an id, not the other way round.
  return !added.id && others.length < artists.length ? artists : [...others, added];
}

const versionOf = (artists: Artists) =>
  artists
    .map(({ id, name }) => id || resolveSubscriptionKey(name))
    .sort()
    .join('|');

const hasArtist = (artists: Artists, sought: SubscribedArtist) =>
  artists.some((artist) => isSameArtist(artist, sought));

/** Takes over what the server answered to a request of the moment `askedAt`. */
export function replaceSubscribedArtists(answer: Artists, askedAt: number): void {
  const laterChanges = localChanges.filter(({ at }) => at >= askedAt);
  const artists = laterChanges.reduce(
    (current, { change }) => change(current),
    answer.reduce(withArtist, [] as Artists),
  );
  const isFirst = !isFilled;
  isFilled = true;
  if (isFirst) useRegistry.setState({ artists });
  // A list that is just being fetched was asked for at about the same moment.
  else update(artists, { since: askedAt, cancelRefetch: false });
}

/** To be called after the server has confirmed it. */
export function setArtistSubscribed(name: string, isSubscribed: boolean, { id }: { id: string }): void {
  const changed = { name, id };
  const change: Change = (artists) =>
    isSubscribed ? withArtist(artists, changed) : artists.filter((artist) => !isSameArtist(artist, changed));
  const at = Date.now();
  localChanges.push({ at, change });
  update(change(useRegistry.getState().artists), { since: at, cancelRefetch: true });
}

/** Doesn't follow changes: components take `useArtistSubscription`, or `useSubscribedArtistsVersion` beside it. */
export function isArtistSubscribed(name: string, profileId?: string | null): boolean {
  return hasArtist(useRegistry.getState().artists, { name, id: profileId });
}

export function useArtistSubscription(name: string, profileId?: string | null): boolean {
  return useRegistry(({ artists }) => hasArtist(artists, { name, id: profileId }));
}

export function useSubscribedArtistsCount(): number {
  return useRegistry(({ artists }) => artists.length);
}

/** Another text whenever the set of artists is another. */
export function useSubscribedArtistsVersion(): string {
  return useRegistry(({ artists }) => versionOf(artists));
}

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
] as const;

function update(artists: Artists, { since, cancelRefetch }: { since: number; cancelRefetch: boolean }): void {
  const hasChanged = versionOf(artists) !== versionOf(useRegistry.getState().artists);
  useRegistry.setState({ artists });
  if (!hasChanged) return;
  for (const queryKey of CHANGES_WITH_SUBSCRIPTIONS) {
    queryClient.invalidateQueries(
      { queryKey, predicate: ({ state }) => state.dataUpdatedAt <= since },
      { cancelRefetch },
    );
  }
}
