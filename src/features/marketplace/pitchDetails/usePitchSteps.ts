import { sendAndCheck } from '#/core/api/onceSender';
import { useSubmission } from '#/core/api/useSubmission';
import { showFailure } from '#/core/notices/noticeStore';
import { completeApplication, respondToInvitation } from '../applications/service';
import { takeStep } from '../applications/takeStep';
import { useConfirmedStep } from '../components/useConfirmedStep';
import { closePitch, deletePitch, getBrandPitchesByProfileId, getPitchById } from '../pitches/service';
import { refreshMarketplace, showInMarketplace } from '../refreshMarketplace';

/** All that changes something on the page of a pitch, each once at a time. */
export function usePitchSteps(profileId: string | null) {
  const respond = (response: 'ACCEPT' | 'DECLINE') => (applicationId: string) =>
    takeStep(applicationId, response === 'ACCEPT' ? 'confirmed' : 'declined', () =>
      respondToInvitation({ applicationId, profileId: profileId ?? '', response }),
    );
  const closing = useSubmission();

  return {
    remove: useConfirmedStep((pitchId: string) =>
      sendAndCheck(
        () => deletePitch(pitchId),
        async () => (await getPitchById(pitchId)) === null,
      ).then(() => showInMarketplace(pitchId, null)),
    ),
    accept: useConfirmedStep(respond('ACCEPT'), { closesFirst: true }),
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
