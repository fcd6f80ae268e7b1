import { sendAndCheck } from '#/core/api/onceSender';
import { useSubmission } from '#/core/api/useSubmission';
import { formatDeadlineDate } from '#/core/dates/deadlines';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { completeApplication, respondToInvitation } from '../applications/service';
import { takeStep } from '../applications/takeStep';
import { useConfirmedStep } from '../components/useConfirmedStep';
import { formatPitchPrice } from '../pitches/mappers';
import type { PitchDetail } from '../pitches/records';
import { closePitch, deletePitch, getBrandPitchesByProfileId, getPitchById } from '../pitches/service';
import { refreshMarketplace, showInMarketplace } from '../refreshMarketplace';

/** What an artist agrees to, as the page says it. */
const offerOf = ({ honorariumAmount, honorariumCurrency, endAt }: PitchDetail) => ({
  price: formatPitchPrice(honorariumAmount, honorariumCurrency),
  date: formatDeadlineDate(endAt),
});

type Offer = ReturnType<typeof offerOf>;

/** All that changes something on the page of a pitch, each once at a time. `pitch` is what stands there. */
export function usePitchSteps(
  profileId: string | null,
  pitchId: string | null,
  pitch: PitchDetail | null | undefined,
) {
  const t = useTranslation('Marketplace.details');
  const respond = (response: 'ACCEPT' | 'DECLINE') => (applicationId: string) =>
    takeStep(applicationId, response === 'ACCEPT' ? 'confirmed' : 'declined', () =>
      respondToInvitation({ applicationId, profileId: profileId ?? '', response }),
    );
  const accept = useConfirmedStep(
    async ({ applicationId, seen }: { applicationId: string; seen: Offer | null }) => {
      const now = pitchId ? await getPitchById(pitchId, profileId) : null;
      if (!now) throw new Error(t('unavailable'));
      const offer = offerOf(now);
      if (offer.price !== seen?.price || offer.date !== seen.date) throw new Error(t('offerChanged', offer));
      await respond('ACCEPT')(applicationId);
    },
    { closesFirst: true },
  );
  const closing = useSubmission();

  return {
    remove: useConfirmedStep((pitchId: string) =>
      sendAndCheck(
        () => deletePitch(pitchId),
        async () => (await getPitchById(pitchId)) === null,
      ).then(() => showInMarketplace(pitchId, null)),
    ),
    accept: {
      ...accept,
      ask: (applicationId: string) => accept.ask({ applicationId, seen: pitch ? offerOf(pitch) : null }),
    },
    decline: useConfirmedStep(respond('DECLINE'), { closesFirst: true }),
    complete: useConfirmedStep(completeAll),
    isClosing: closing.isSubmitting,
    closeApplications: (pitchId: string, onClosed: () => void) =>
      void closing.submit(async () => {
        await sendAndCheck(
          () => closePitch(pitchId),
          async () =>
            (await getBrandPitchesByProfileId(profileId ?? '', 'PAST')).some(({ id }) => id === pitchId),
        ).then(onClosed, showFailure);
        void refreshMarketplace();
      }),
  };
}

export type PitchSteps = ReturnType<typeof usePitchSteps>;

/** What could be completed stays so when one of them fails. */
async function completeAll({ pitchId, applicationIds }: { pitchId: string; applicationIds: string[] }) {
  const outcomes = await Promise.allSettled(
    applicationIds.map((applicationId) =>
      takeStep(applicationId, 'completed', () => completeApplication({ pitchId, applicationId })),
    ),
  );
  const failure = outcomes.find((outcome) => outcome.status === 'rejected');
  if (failure) throw failure.reason;
}
