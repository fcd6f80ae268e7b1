import { queryOptions, skipToken, useQueries, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import type { LikeContentType } from '#/core/constants/postTypes';
import { useIsLookedAt } from '#/core/navigation/inFront';
import { queryClient } from '#/core/query/queryClient';
import { useSwitch } from '#/core/query/switches';
import { useSession } from '#/core/session/sessionStore';
import { refreshAfterRefusal } from '../refreshAfterRefusal';
import { type LikedContent, type LikeStats, postLikesKey } from './records';
import { hurryLikesRequest } from './requestQueue';
import { getPostLikeStats, toggleLike } from './service';

const FRESH_MS = 60_000;

function likesQuery(content: LikedContent, viewerId: string, isUrgent: boolean) {
  return queryOptions({
    queryKey: postLikesKey(content, viewerId),
    queryFn: viewerId ? ({ signal }) => getPostLikeStats(content, viewerId, { isUrgent, signal }) : skipToken,
    staleTime: FRESH_MS,
    retry: false,
  });
}

interface PostLikesOptions extends LikedContent {
  /** Whether somebody looks at it. Until then nothing is asked. */
  isActive?: boolean;
  /** A number that came with a list, and when it came; 0 when no list has told. */
  known?: { likes?: number; knownAt: number };
  /** For what is liked by an operation of its own. */
  turnRound?: typeof toggleLike;
}

/** The likes of one thing, with the viewer's own to turn on and off. All who show the thing see the same. */
export function usePostLikes({
  isActive = true,
  known,
  turnRound = toggleLike,
  ...content
}: PostLikesOptions) {
  const viewerId = useSession().user?.profileId ?? '';
  const { contentId, type } = content;
  const { data, dataUpdatedAt, isError, refetch } = useQuery({
    ...likesQuery(content, viewerId, true),
    enabled: isActive && contentId !== '',
  });
  const { isOn: isLiked, toggle } = useSwitch({
    kind: `like ${type}`,
    id: contentId,
    isKnownOn: data?.isLiked ?? false,
    knownAt: dataUpdatedAt,
    send: (_, isLiked) => setLiked(content, viewerId, isLiked, turnRound),
  });

  useEffect(() => {
    if (isActive) hurryLikesRequest(contentId);
  }, [isActive, contentId]);

  const knownAt = known?.knownAt ?? 0;
  const listed = knownAt > 0 ? known?.likes : undefined;
  const isOutdated = data !== undefined && dataUpdatedAt < knownAt;
  // A list's numbers may be older than the list, and lack the viewer's own like: what is looked at is counted again.
  const counted = data && (isActive || !isOutdated || listed === undefined) ? data.likes : listed;
  useEffect(() => {
    if (isActive && isOutdated) void refetch({ cancelRefetch: false });
  }, [isActive, isOutdated, refetch]);

  // Before the answer nobody knows whether the number has the viewer's like in it.
  const change = data ? Number(isLiked) - Number(data.isLiked) : 0;

  return {
    isLiked,
    /** Undefined until it is known. */
    likes: counted === undefined ? undefined : Math.max(0, counted + change),
    isError,
    toggle,
  };
}

/** So long a press waits for the likes that aren't known yet. */
const PATIENCE_MS = 3000;

/** Null when that fails, or takes too long: it mustn't stop a like. */
function askHowItIs(content: LikedContent, viewerId: string): Promise<LikeStats | null> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, PATIENCE_MS, null);
    queryClient
      .fetchQuery(likesQuery(content, viewerId, true))
      .then(resolve, () => resolve(null))
      .finally(() => clearTimeout(timer));
  });
}

/** The server can only turn a like round: who doesn't know how it is asks first, and turns back what went the wrong way. */
async function setLiked(
  content: LikedContent,
  viewerId: string,
  isLiked: boolean,
  turnRound: typeof toggleLike,
): Promise<void> {
  const queryKey = postLikesKey(content, viewerId);
  const write = async (stats: LikeStats) => {
    // An answer on its way may be older.
    await queryClient.cancelQueries({ queryKey });
    queryClient.setQueryData<LikeStats>(queryKey, stats);
  };

  if (!queryClient.getQueryData(queryKey)) {
    const stats = await askHowItIs(content, viewerId);
    if (stats?.isLiked === isLiked) return;
  }
  try {
    let answer = await turnRound(content, viewerId);
    // It had been turned round on another phone.
    if (answer.isLiked === !isLiked) answer = await turnRound(content, viewerId);
    if (answer.likes !== null) return await write({ likes: answer.likes, isLiked });
  } catch (error) {
    void queryClient.invalidateQueries({ queryKey });
    refreshAfterRefusal(error);
    throw error;
  }
  void queryClient.invalidateQueries({ queryKey });
}

/** The cells of a grid, with the likes that are known by now. */
export function useLikedCells<Cell extends { id: string }>(
  cells: readonly Cell[],
  type: LikeContentType,
  isMadeUp = false,
) {
  const viewerId = useSession().user?.profileId ?? '';
  // Whoever comes back asks again for what isn't new.
  const isLookedAt = useIsLookedAt();
  const likes = useQueries({
    queries: cells.map(({ id: contentId }) => ({
      ...likesQuery({ contentId, type }, viewerId, false),
      enabled: isLookedAt && !isMadeUp && contentId !== '',
    })),
  });
  return cells.map((cell, index) => ({ ...cell, ...likes[index]?.data }));
}
