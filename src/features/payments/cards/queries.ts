import { skipToken, useMutation, useQuery } from '@tanstack/react-query';
import { onceMoreAfterLostAnswer, sendAndCheck } from '#/core/api/onceSender';
import { queryClient } from '#/core/query/queryClient';
import { useSession } from '#/core/session/sessionStore';
import { PAYMENT_METHOD_QUERY_KEYS, type PaymentMethod } from './records';
import {
  fetchPaymentMethods,
  removePaymentMethod,
  setDefaultPaymentMethod,
  updatePaymentMethod,
} from './service';

export function usePaymentMethods() {
  const { isAuthenticated } = useSession();
  return useQuery({
    queryKey: PAYMENT_METHOD_QUERY_KEYS.all,
    queryFn: isAuthenticated ? fetchPaymentMethods : skipToken,
  });
}

/** As they are now, also for screens that show them from the cache. */
export function refetchPaymentMethods(options?: { retry: boolean }): Promise<PaymentMethod[]> {
  return queryClient.fetchQuery({
    ...options,
    queryKey: PAYMENT_METHOD_QUERY_KEYS.all,
    queryFn: fetchPaymentMethods,
    staleTime: 0,
  });
}

export const useSetDefaultPaymentMethodMutation = () =>
  useCardMutation(setDefaultPaymentMethod, onceMoreAfterLostAnswer);
export const useRemovePaymentMethodMutation = () => useCardMutation(removeCard);
/** For a form that corrects a card's details. No screen has one yet. */
export const useUpdatePaymentMethodMutation = () =>
  useCardMutation(updatePaymentMethod, onceMoreAfterLostAnswer);

async function removeCard(removedId: string): Promise<void> {
  await sendAndCheck(
    () => removePaymentMethod(removedId),
    async () => (await fetchPaymentMethods()).every(({ id }) => id !== removedId),
  );
  queryClient.setQueryData<PaymentMethod[]>(PAYMENT_METHOD_QUERY_KEYS.all, (cards) =>
    cards?.filter(({ id }) => id !== removedId),
  );
}

function useCardMutation<Variables, Answer>(
  mutationFn: (variables: Variables) => Promise<Answer>,
  retry?: typeof onceMoreAfterLostAnswer,
) {
  return useMutation({
    mutationFn,
    retry,
    // Also after a failure: the answer alone may have been lost.
    onSettled(_answer, _error, _variables, _, { client }) {
      void client.invalidateQueries({ queryKey: PAYMENT_METHOD_QUERY_KEYS.all });
    },
  });
}
