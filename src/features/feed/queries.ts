import { infiniteQueryOptions, skipToken, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { parseCreatedAtMs } from '#/core/dates/createdAt';
import { fetchNextPage } from '#/core/query/fetchNextPage';
import { queryClient } from '#/core/query/queryClient';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { useSession, useSessionStore } from '#/core/session/sessionStore';
import { useHasBeenDrawn } from '#/core/startup/useHasBeenDrawn';
import {
  type CachedFeed,
  FEED_TABS,
  type FeedPage,
  type FeedPost,
  type FeedTab,
  feedKeys,
} from '#/features/catalogue/feedPosts/records';
import { resolveProfileId } from '#/features/profiles/service';
import { keepKnownLikes, mergeFeedPages } from './feedList';
import { getDiscoverFeedPosts, getFeedPosts } from './service';

export interface Feed {
  /** Newest first, each once. */
  posts: FeedPost[];
  /** Nothing to show yet, and on the way. */
  isLoading: boolean;
  /** The last attempt failed. There may still be posts from before. */
  isError: boolean;
  hasNextPage: boolean;
  isFetchingNextPage: boolean;
  /** The posts end here because the next page could not be had. */
  isNextPageError: boolean;
  /** Can be called at any time, also while something is being fetched. */
  fetchNextPage: () => Promise<void>;
  /** While the person's own refresh runs. */
  refreshing: boolean;
  /** Answers with what went wrong, if anything did. */
  handleRefresh: () => Promise<Error | null>;
}

function feedQuery(profileId: string | null, tab: FeedTab) {
  const isDiscover = tab === FEED_TABS.DISCOVER;
  const queryKey = feedKeys.posts(profileId, tab);
  const getPage = (cursor: string | null) =>
    isDiscover ? getDiscoverFeedPosts(cursor) : getFeedPosts(profileId ?? '', cursor);

  return infiniteQueryOptions({
    queryKey,
    queryFn:
      isDiscover || profileId !== null
        ? async ({ pageParam }) =>
            keepKnownLikes(await getPage(pageParam), queryClient.getQueryData<CachedFeed>(queryKey))
        : skipToken,
    initialPageParam: null as string | null,
    // A cursor that leads back to its own page would lead there for ever.
    getNextPageParam: ({ nextCursor }: FeedPage, _, cursor) => (nextCursor === cursor ? null : nextCursor),
  });
}

/** Asks for what the feed opens with, so that the answer is on its way while the screen is being made. */
export function askForFeedAhead(): void {
  const { session } = useSessionStore.getState();
  const profileId = session?.user.profileId;
  if (profileId) queryClient.prefetchInfiniteQuery(feedQuery(profileId, FEED_TABS.FOLLOWING));
}

/** `isReading`: somebody is further down in it. */
export function useFeed(tab: FeedTab = FEED_TABS.FOLLOWING, isReading = false): Feed {
  const profileId = useOwnProfileId();
  const [refreshing, setRefreshing] = useState(false);

  const isDiscover = tab === FEED_TABS.DISCOVER;
  const isEnabled = isDiscover || profileId !== null;
  // The cards that the feed opens with come first.
  const hasBeenDrawn = useHasBeenDrawn();
  const isWanted = !isDiscover || hasBeenDrawn;
  const list = useInfiniteQuery({ ...feedQuery(profileId, tab), enabled: isWanted });

  // A refresh loads as many pages as before. When much is new they reach less far back: whoever reads there keeps what
  // was there until the pages reach it again.
  const [former, setFormer] = useState({ profileId, data: list.data });
  const isTooShort =
    isReading &&
    // Reading the times of a long feed takes a while.
    former.data !== list.data &&
    former.profileId === profileId &&
    list.hasNextPage &&
    !list.isFetchNextPageError &&
    // Where nothing is new, the end is only nearer because a post has been deleted.
    startOf(list.data) > startOf(former.data) &&
    endOf(list.data) > endOf(former.data);
  if (!isTooShort && former.data !== list.data) setFormer({ profileId, data: list.data });
  const posts = mergeFeedPages((isTooShort ? former : list).data?.pages ?? []);

  // A page may hold only what this version doesn't know, and a list without rows is never scrolled to its end.
  const isStillEmpty = posts.length === 0 && list.hasNextPage && !list.isError;
  const mustReachFurther = isTooShort || isStillEmpty;
  const reachFurther = useEffectEvent(() => fetchNextPage(list));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page may be still too short
  useEffect(() => {
    if (mustReachFurther) void reachFurther();
  }, [mustReachFurther, list.data]);
  // Only where nobody can lose their place.
  useReloadOnFocus({
    isEnabled: isEnabled && isWanted && posts.length === 0,
    isStale: false,
    dataUpdatedAt: list.dataUpdatedAt,
    refetch: list.refetch,
  });

  const handleRefresh = async () => {
    setRefreshing(true);
    const { error } = await list.refetch();
    setRefreshing(false);
    return error;
  };

  return {
    posts,
    isLoading: isEnabled && posts.length === 0 && (!isWanted || list.isFetching || isStillEmpty),
    isError: list.isError,
    hasNextPage: list.hasNextPage,
    isFetchingNextPage: list.isFetchingNextPage,
    isNextPageError: list.isFetchNextPageError,
    fetchNextPage: () => fetchNextPage(list),
    refreshing,
    handleRefresh,
  };
}

const timesOf = (feed: CachedFeed | undefined): number[] =>
  (feed?.pages ?? []).flatMap(({ posts }) => posts.map(({ createdAt }) => parseCreatedAtMs(createdAt)));
/** The time of the newest post. */
const startOf = (feed: CachedFeed | undefined): number => Math.max(...timesOf(feed));
/** The time of the oldest post. */
const endOf = (feed: CachedFeed | undefined): number => Math.min(...timesOf(feed));

/** Right after a sign-up the session doesn't name the profile yet. */
function useOwnProfileId(): string | null {
  const { user } = useSession();
  const known = user?.profileId || null;
  const { data: resolved = null } = useQuery({
    queryKey: ['ownProfileId', user?.id],
    queryFn: known ? skipToken : resolveProfileId,
  });
  return known ?? resolved;
}
