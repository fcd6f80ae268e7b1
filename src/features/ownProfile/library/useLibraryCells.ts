import type { LikeContentType } from '#/core/constants/postTypes';
import { useLikedCells } from '#/features/reactions/likes/queries';

/** Saved things with their likes. Here the heart stands beside its number only, whoever likes them: it is always full. */
export function useLibraryCells<Cell extends { id: string }>(cells: readonly Cell[], type: LikeContentType) {
  return useLikedCells(cells, type).map((cell) => ({ ...cell, isLiked: true }));
}
