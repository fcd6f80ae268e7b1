import type { UseQueryResult } from '@tanstack/react-query';

/** How something is doing that may not be there yet. What is shown stays while newer answers are asked for. */
export interface LoadState {
  /** Nothing is known yet. */
  isLoading: boolean;
  /** Nothing is known, because it couldn't be had. */
  isError: boolean;
  retry: () => void;
}

export function loadStateOf({
  data,
  isError,
  refetch,
}: Pick<UseQueryResult, 'data' | 'isError' | 'refetch'>): LoadState {
  const isKnown = data !== undefined;
  return { isLoading: !isKnown && !isError, isError: !isKnown && isError, retry: () => void refetch() };
}
