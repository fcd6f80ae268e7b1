import { useRouter } from 'expo-router';
import { useState } from 'react';
import { explain } from '#/core/api/explain';
import { messageOf } from '#/core/api/messageOf';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { getNumericValue, toCents } from '#/core/money/amounts';
import { ROUTES } from '#/core/navigation/routes';
import { dismissNotice } from '#/core/notices/noticeStore';
import { queryClient } from '#/core/query/queryClient';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { showAlert } from '#/platform/alert';
import { openBrowserSession } from '#/platform/browserSession';
import { PAYMENT_HISTORY_QUERY_KEYS } from '../history/records';
import { type AmountProblem, checkDonation } from './checkDonation';
import { initiateDonation } from './service';

const DONATION_RETURN_URL = 'rudurivudivi://feed';
/** How the server refuses more cents than it can count. */
const DONATION_AMOUNT_RANGE_ERROR_PATTERN = /Int cannot represent non 32-bit signed integer value/i;

interface Recipient {
  artistProfileId?: string;
  artistUserId?: string;
}

/** The amount, and the way to the page on which it is paid. */
export function useDonation({ artistProfileId, artistUserId }: Recipient) {
  const t = useTranslation('Donation');
  const pageNotOpened = useTranslation('Common')('pageNotOpened');
  const router = useRouter();
  const { user } = useSession();
  const { submit, isSubmitting, isWanted } = useSubmissionWithNotice();
  const [preset, setPreset] = useState<number | null>(null);
  const [typed, setTyped] = useState('');
  const [amountProblem, setAmountProblem] = useState<AmountProblem | null>(null);

  const change = (newPreset: number | null, text: string) => {
    setPreset(newPreset);
    setTyped(text);
    setAmountProblem(null);
    dismissNotice();
  };

  const start = async (amountInCents: number) => {
    if (
      (artistProfileId && artistProfileId === user?.profileId) ||
      (artistUserId && artistUserId === user?.id)
    ) {
      throw new Error(t('selfDonationError'));
    }
    if (!artistProfileId) throw new Error(t('missingArtistError'));
    try {
      const { checkoutUrl } = await initiateDonation({ artistProfileId, amountInCents });
      if (!isWanted()) return;
      if (!checkoutUrl) throw new Error(t('checkoutFailedError'));
      router.dismissTo(ROUTES.FEED);
      void openCheckout(checkoutUrl, (error) =>
        showAlert(t('openFailedTitle'), explain(error, pageNotOpened)),
      );
    } catch (error) {
      if (!DONATION_AMOUNT_RANGE_ERROR_PATTERN.test(messageOf(error))) throw error;
      setAmountProblem('amountTooLargeError');
    }
  };

  return {
    preset,
    typed,
    selectPreset: (amount: number) => (amount === preset ? change(null, '') : change(amount, String(amount))),
    type: (text: string) => change(null, getNumericValue(text)),
    /** Stands at the amount; the other errors are told at the foot. */
    amountProblem,
    isSubmitting,
    donate: () => {
      const amountInCents = toCents(preset ?? Number(typed));
      const problem = checkDonation(amountInCents);
      setAmountProblem(problem);
      if (!problem) void submit(() => start(amountInCents));
    },
  };
}

/** The screen has gone by now: a failure must be told all the same, or the person believes that they have paid. */
async function openCheckout(url: string, tellFailure: (error: unknown) => void): Promise<void> {
  try {
    await openBrowserSession(url, DONATION_RETURN_URL);
  } catch (error) {
    tellFailure(error);
    return;
  }
  void queryClient.invalidateQueries({ queryKey: PAYMENT_HISTORY_QUERY_KEYS.all });
}
