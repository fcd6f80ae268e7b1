import { skipToken, useMutation, useQuery } from '@tanstack/react-query';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useSession } from '#/core/session/sessionStore';
import { rememberContribution } from './contributions';
import { PLEDGE_QUERY_KEYS, type PledgeContributor, type PledgeInput } from './records';
import {
  contributeToPledge,
  createPledge,
  deletePledge,
  getPledgeById,
  getPledgeContributors,
  getPledgesByFan,
  getTopPledges,
  updatePledge,
} from './service';

type Id = string | null | undefined;

/** The viewer's own. */
export function usePledgeList({ enabled = true } = {}) {
  const { isAuthenticated, user } = useSession();
  return useQuery({
    enabled,
    queryKey: [...PLEDGE_QUERY_KEYS.list, user?.profileId ?? null],
    queryFn: isAuthenticated ? getPledgesByFan : skipToken,
    // Others contribute at any time.
    refetchOnMount: 'always',
  });
}

/** Those that still run and have most support. */
export function useTopPledges() {
  const { isAuthenticated } = useSession();
  return useQuery({
    queryKey: PLEDGE_QUERY_KEYS.top,
    queryFn: isAuthenticated ? getTopPledges : skipToken,
  });
}

/** Null when it is gone. */
export function usePledgeDetail(pledgeId: Id) {
  const { isAuthenticated, user } = useSession();
  return useQuery({
    queryKey: [...PLEDGE_QUERY_KEYS.detail(pledgeId || null), user?.profileId ?? null],
    queryFn: isAuthenticated && pledgeId ? () => getPledgeById(pledgeId) : skipToken,
  });
}

/** While a search is on its way, those found before stay. */
export function usePledgeContributors(pledgeId: Id, search = '') {
  const { isAuthenticated } = useSession();
  const sought = search.trim();
  return useQuery({
    queryKey: [...PLEDGE_QUERY_KEYS.contributors(pledgeId || null), sought],
    queryFn: isAuthenticated && pledgeId ? () => getPledgeContributors(pledgeId, sought) : skipToken,
    placeholderData: (previous: PledgeContributor[] | undefined, query) =>
      query?.queryKey[2] === pledgeId ? previous : undefined,
  });
}

export function useCreatePledge() {
  return useMutation({
    mutationFn: createPledge,
    // Also after a failure: the pledge may have arrived, and only the answer was lost.
    onSettled: () => void refreshQueries({ queryKey: PLEDGE_QUERY_KEYS.list }),
  });
}

export function useUpdatePledge() {
  return useMutation({
    mutationFn: ({ pledgeId, input }: { pledgeId: string; input: PledgeInput }) =>
      updatePledge(pledgeId, input),
    onSettled: () => void refreshQueries({ queryKey: PLEDGE_QUERY_KEYS.all }),
  });
}

export function useContributeToPledge() {
  const profileId = useSession().user?.profileId;
  return useMutation({
    mutationFn: ({ pledgeId, amount }: { pledgeId: string; amount: number }) =>
      contributeToPledge(pledgeId, amount),
    onSuccess: (_answer, { pledgeId }) => {
      if (profileId) rememberContribution(profileId, pledgeId);
      void refreshQueries({ queryKey: PLEDGE_QUERY_KEYS.all });
    },
  });
}

export function useDeletePledge() {
  return useMutation({
    mutationFn: deletePledge,
    // Its own page stays as it is: it is about to close, and would say that there is no such pledge.
    onSuccess: (_answer, pledgeId, _, { client }) => {
      void refreshQueries({ queryKey: PLEDGE_QUERY_KEYS.list });
      void refreshQueries({ queryKey: PLEDGE_QUERY_KEYS.top });
      void client.invalidateQueries({ queryKey: PLEDGE_QUERY_KEYS.detail(pledgeId), refetchType: 'none' });
    },
  });
}
