import { useLocalSearchParams, usePathname, useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { UNEXPLAINED_MESSAGE } from '#/core/api/appError';
import { explain } from '#/core/api/explain';
import { messageOf } from '#/core/api/messageOf';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { type AddedCard, enterCard, takeAddedCard } from './addedCards';
import { createPaymentMethodSetup } from './service';

/**
 * Adding a card on the provider's page. While it is open, another press opens it anew: in a browser its window can get
 * lost behind the others. A link can tell of a card, too, after the app was closed while the page was open.
 */
export function useAddCard(onAdded: (added: AddedCard) => void) {
  const t = useTranslation('Common');
  const { submit, isWanted, isSubmitting } = useSubmissionWithNotice();
  const lastPage = useRef('');
  // Who sees nothing happen after the page enters the same card once more.
  const [isLookingForCard, setIsLookingForCard] = useState(false);
  const router = useRouter();
  const pathname = usePathname();
  const { setup, ...params } = useLocalSearchParams<Record<string, string>>();
  const isToldByLink = setup === 'success';

  const takeToldCard = useEffectEvent(async () => {
    const added = await takeAddedCard();
    // The screen may be opened again at this address.
    router.setParams({ setup: undefined });
    if (added) onAdded(added);
  });
  useEffect(() => {
    if (!isToldByLink) return;
    takeToldCard().catch((error: unknown) =>
      console.warn('The added card could not be looked for', messageOf(error)),
    );
  }, [isToldByLink]);

  const followPage = async (page: string) => {
    lastPage.current = page;
    try {
      const opener = `${pathname}?${new URLSearchParams(params)}`;
      const added = await enterCard(page, opener, isWanted, () => setIsLookingForCard(true));
      if (added && isWanted() && lastPage.current === page) onAdded(added);
    } catch (error) {
      showFailure(error, explain(error, t('pageNotOpened')));
    }
    setIsLookingForCard(false);
  };

  return {
    isSubmitting: isSubmitting || isLookingForCard,
    addCard: () =>
      void submit(async () => {
        const { checkoutUrl } = await createPaymentMethodSetup();
        if (!checkoutUrl) throw new Error(UNEXPLAINED_MESSAGE);
        if (isWanted()) void followPage(checkoutUrl);
      }),
  };
}
