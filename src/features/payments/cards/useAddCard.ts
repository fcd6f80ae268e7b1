import { useRef } from 'react';
import { UNEXPLAINED_MESSAGE } from '#/core/api/appError';
import { explain } from '#/core/api/explain';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { type AddedCard, enterCard } from './addedCards';
import { createPaymentMethodSetup } from './service';

/**
 * Adding a card on the provider's page. While it is open, another press opens it anew: in a browser its window can get
 * lost behind the others.
 */
export function useAddCard(onAdded: (added: AddedCard) => void) {
  const t = useTranslation('Common');
  const { submit, isWanted, isSubmitting } = useSubmissionWithNotice();
  const lastPage = useRef('');

  const followPage = async (page: string) => {
    lastPage.current = page;
    try {
      const added = await enterCard(page, isWanted);
      if (added && isWanted() && lastPage.current === page) onAdded(added);
    } catch (error) {
      showFailure(error, explain(error, t('pageNotOpened')));
    }
  };

  return {
    isSubmitting,
    addCard: () =>
      void submit(async () => {
        const { checkoutUrl } = await createPaymentMethodSetup();
        if (!checkoutUrl) throw new Error(UNEXPLAINED_MESSAGE);
        if (isWanted()) void followPage(checkoutUrl);
      }),
  };
}
