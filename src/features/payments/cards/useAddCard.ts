import { useRef } from 'react';
import { UNEXPLAINED_MESSAGE } from '#/core/api/appError';
import { explain } from '#/core/api/explain';
import { useSubmission } from '#/core/api/useSubmission';
import { showFailure } from '#/core/notices/noticeStore';
import { type AddedCard, enterCard } from './addedCards';
import { createPaymentMethodSetup } from './service';

/**
 * Adding a card on the provider's page. While it is open, another press opens it anew: in a browser its window can get
 * lost behind the others.
 */
export function useAddCard(onAdded: (added: AddedCard) => void) {
  const { submit, showError, isWanted, ...request } = useSubmission();
  const lastPage = useRef('');

  const followPage = async (page: string) => {
    lastPage.current = page;
    try {
      const added = await enterCard(page);
      if (added && isWanted() && lastPage.current === page) onAdded(added);
    } catch (error) {
      if (isWanted()) showError(explain(error, UNEXPLAINED_MESSAGE));
      else showFailure(error);
    }
  };

  return {
    ...request,
    addCard: () =>
      void submit(async () => {
        const { checkoutUrl } = await createPaymentMethodSetup();
        if (!checkoutUrl) throw new Error(UNEXPLAINED_MESSAGE);
        if (isWanted()) void followPage(checkoutUrl);
      }),
  };
}
