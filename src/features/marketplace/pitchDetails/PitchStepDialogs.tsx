/*
 * Renders a question and an outcome for each of four steps on a pitch: deleting it, accepting or
 * declining an invitation, and completing. The state of each step comes from the steps object,
 * while this component adds the texts and marks deleting and declining as serious.
 */
import { useTranslation } from '#/core/texts/I18nProvider';
import { StepDialogs } from '../components/StepDialogs';
import type { PitchSteps } from './usePitchSteps';

interface PitchStepDialogsProps {
  steps: PitchSteps;
  /**
   * Runs when the message after a deletion is closed, so the viewer can read it before leaving the
   * page. The other steps need no such call, as their pitch is still there.
   */
  onDeleted: () => void;
}

/** They stay while the page below them changes. */
export function PitchStepDialogs({ steps, onDeleted }: PitchStepDialogsProps) {
  const t = useTranslation('Marketplace.details');
  // Builds the four texts from one key: 'deleteModal' reads deleteModal.title, deleteModal.message
  // and so on. A new name needs all four in the translations.
  const questionOf = (name: 'deleteModal' | 'confirmModal' | 'confirmDeclineModal' | 'completeModal') => ({
    title: t(`${name}.title`),
    message: t(`${name}.message`),
    confirm: t(`${name}.confirm`),
    cancel: t(`${name}.cancel`),
  });
  const close = t('deletedModal.close');

  return (
    <>
      <StepDialogs
        isSerious
        step={steps.remove}
        question={questionOf('deleteModal')}
        outcome={{ title: t('deletedModal.title'), message: t('deletedModal.message'), close }}
        onOutcomeClosed={onDeleted}
      />
      <StepDialogs
        step={steps.accept}
        question={questionOf('confirmModal')}
        outcome={{ title: t('acceptedModal.title'), message: t('acceptedModal.message'), close }}
      />
      <StepDialogs
        isSerious
        step={steps.decline}
        question={questionOf('confirmDeclineModal')}
        outcome={{ title: t('declinedModal.title'), message: t('declinedModal.message'), close }}
      />
      <StepDialogs
        step={steps.complete}
        question={questionOf('completeModal')}
        outcome={{ title: t('completedModal.title'), message: t('completedModal.message'), close }}
      />
    </>
  );
}
