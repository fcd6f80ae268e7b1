import { skipToken, useMutation, useQuery } from '@tanstack/react-query';
import { useRef } from 'react';
import {
  findNew,
  isAnswerLost,
  type OnceSender,
  onceMoreAfterLostAnswer,
  onceSenderOf,
  sendAndCheck,
} from '#/core/api/onceSender';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { useSession } from '#/core/session/sessionStore';
import { rememberContribution } from './contributions';
import { type FansPledge, PLEDGE_QUERY_KEYS, type PledgeContributor, type PledgeInput } from './records';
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
  const pledges = useQuery({
    enabled,
    queryKey: [...PLEDGE_QUERY_KEYS.list, user?.profileId ?? null],
    queryFn: isAuthenticated ? getPledgesByFan : skipToken,
    staleTime: 0,
  });
  // Others contribute at any time.
  return useReloadOnFocus(pledges);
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
  const contributors = useQuery({
    queryKey: [...PLEDGE_QUERY_KEYS.contributors(pledgeId || null), sought],
    queryFn: isAuthenticated && pledgeId ? () => getPledgeContributors(pledgeId, sought) : skipToken,
    placeholderData: (previous: PledgeContributor[] | undefined, query) =>
      query?.queryKey[2] === pledgeId ? previous : undefined,
  });
  return useReloadOnFocus(contributors);
}

/** The same again after a lost answer makes no second pledge, nor does the same form under another title. */
export function useCreatePledge() {
  const lost = useRef<OnceSender<FansPledge>>(null);
  return useMutation({
    async mutationFn(input: PledgeInput) {
      const find = await findNew(
        getPledgesByFan,
        ({ title, targetAmount }) => title === input.title && targetAmount === input.targetAmount,
      );
      const once = lost.current ?? onceSenderOf(`pledge ${input.title} ${input.targetAmount}`);
      try {
        await once.send((arrived) => (arrived ? updatePledge(arrived.id, input) : createPledge(input)), find);
      } catch (error) {
        if (isAnswerLost(error)) lost.current = once;
        throw error;
      }
    },
    // Also after a failure: the pledge may have arrived, and only the answer was lost.
    onSettled: () => void refreshQueries({ queryKey: PLEDGE_QUERY_KEYS.list }),
  });
}

export function useUpdatePledge() {
  return useMutation({
    mutationFn: ({ pledgeId, input }: { pledgeId: string; input: PledgeInput }) =>
      updatePledge(pledgeId, input),
    retry: onceMoreAfterLostAnswer,
    onSettled: () => void refreshQueries({ queryKey: PLEDGE_QUERY_KEYS.all }),
  });
}

export function useContributeToPledge() {
  const profileId = useSession().user?.profileId;
  return useMutation({
    mutationFn: ({ pledgeId, amount }: { pledgeId: string; amount: number }) =>
      contributeToPledge(pledgeId, amount),
    retry: onceMoreAfterLostAnswer,
    onSuccess: (_answer, { pledgeId }) => {
      if (profileId) rememberContribution(profileId, pledgeId);
    },
    onSettled: () => void refreshQueries({ queryKey: PLEDGE_QUERY_KEYS.all }),
  });
}

export function useDeletePledge() {
  return useMutation({
    mutationFn: (pledgeId: string) =>
      sendAndCheck(
        () => deletePledge(pledgeId),
        async () => (await getPledgeById(pledgeId)) === null,
      ),
    onSuccess(_answer, deletedId, _, { client }) {
      for (const queryKey of [PLEDGE_QUERY_KEYS.list, PLEDGE_QUERY_KEYS.top]) {
        client.setQueriesData<{ id: string }[]>({ queryKey }, (pledges) =>
          pledges?.filter(({ id }) => id !== deletedId),
        );
      }
    },
    // Its own page stays as it is: it is about to close, and would say that there is no such pledge.
    onSettled: (_answer, _error, pledgeId, _, { client }) => {
      void refreshQueries({ queryKey: PLEDGE_QUERY_KEYS.list });
      void refreshQueries({ queryKey: PLEDGE_QUERY_KEYS.top });
      void client.invalidateQueries({ queryKey: PLEDGE_QUERY_KEYS.detail(pledgeId), refetchType: 'none' });
    },
  });
}
