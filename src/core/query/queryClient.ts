import { type Mutation, MutationCache, type Query, QueryCache, QueryClient } from '@tanstack/react-query';
import { GENERAL_ERROR_MESSAGE, isUnauthorizedError } from '#/core/api/appError';
import { isTechnical } from '#/core/api/explain';
import { onPersonLeaves } from '#/core/session/personLeaves';

/** So long an answer counts as new, unless its query says otherwise. */
export const FRESH_MS = 5 * 60_000;
/** The same by the query. An answer from the future came before the phone's clock was set back: it is old. */
export const freshFor = ({ state }: Pick<Query, 'state'>): number =>
  state.dataUpdatedAt > Date.now() ? Number.NEGATIVE_INFINITY : FRESH_MS;
const KEPT_UNUSED_MS = 24 * 60 * 60_000;
const MAX_RETRIES = 3;

const abandonedMutations = new WeakSet<object>();

/** What a mutation does with a late answer, such as putting an old list back, is not for the next person's cache. */
function silenceIfAbandoned(mutation: Mutation<unknown, unknown, unknown, unknown>): void {
  if (!abandonedMutations.has(mutation)) return;
  mutation.setOptions({
    ...mutation.options,
    onSuccess: undefined,
    onError: undefined,
    onSettled: undefined,
  });
}

/** Screens show what an error says. */
function wordForPeople(error: Error): void {
  if (!isTechnical(error)) return;
  console.error('An answer could not be used', error.message);
  error.message = GENERAL_ERROR_MESSAGE;
}

/** All server data that screens show. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({ onError: wordForPeople }),
  mutationCache: new MutationCache({
    onSuccess: (_data, _variables, _context, mutation) => silenceIfAbandoned(mutation),
    onError: (error, _variables, _context, mutation) => {
      wordForPeople(error);
      silenceIfAbandoned(mutation);
    },
  }),
  defaultOptions: {
    queries: {
      staleTime: freshFor,
      gcTime: KEPT_UNUSED_MS,
      retry: (failures, error) => !isUnauthorizedError(error) && failures < MAX_RETRIES,
      refetchOnWindowFocus: false,
      refetchOnReconnect: true,
      // Asks also while the phone says that it's offline, and ends in an error that the screen can show.
      networkMode: 'always',
    },
    mutations: { retry: 0, networkMode: 'always' },
  },
});

onPersonLeaves(() => {
  for (const mutation of queryClient.getMutationCache().getAll()) abandonedMutations.add(mutation);
  queryClient.clear();
});
