/*
 * Shows the dialogs for rejecting, shortlisting and inviting an applicant, with their texts built
 * here and their progress held in `steps`. The invitation has two stages: first the deadline
 * modal, governed by `isChoosingDeadline`, then the confirmation of `steps.invite`. The parent has
 * to link them, because this component only reports how the first one ended.
 */
import { useTranslation } from '#/core/texts/I18nProvider';
import { StepDialogs } from '../components/StepDialogs';
import { ResponseDeadlineModal } from './ResponseDeadlineModal';
import type { ApplicationSteps } from './useApplicationSteps';

interface ApplicationDialogsProps {
  steps: ApplicationSteps;
  isChoosingDeadline: boolean;
  /**
   * True after continuing, false after cancelling or closing.
   */
  onDeadlineClosed: (isChosen: boolean) => void;
}

export function ApplicationDialogs({ steps, isChoosingDeadline, onDeadlineClosed }: ApplicationDialogsProps) {
  const t = useTranslation('BrandProfile.applicationDetails');
  // With the 48-hour option chosen, the key is `deadlineModal.options.48hours`. The label follows
  // `steps.deadline`, so a new choice changes the invitation texts at once.
  const time = t(`deadlineModal.options.${steps.deadline.labelKey}`);
  const questionOf = (name: 'rejectModal' | 'shortlistModal' | 'confirmInviteModal') => ({
    title: t(`${name}.title`),
    message: t(`${name}.message`, { time }),
    confirm: t(`${name}.confirm`),
    cancel: t(`${name}.cancel`),
  });
  // Shortlisting is given no outcome, so only two names are accepted here.
  const outcomeOf = (name: 'rejectedModal' | 'inviteSuccessModal') => ({
    title: t(`${name}.title`),
    message: t(`${name}.message`, { time }),
    close: t(`${name}.close`),
  });

  return (
    <>
      <StepDialogs
        isSerious
        step={steps.reject}
        question={questionOf('rejectModal')}
        outcome={outcomeOf('rejectedModal')}
      />
      <StepDialogs step={steps.shortlist} question={questionOf('shortlistModal')} />
      <ResponseDeadlineModal
        visible={isChoosingDeadline}
        selectedDeadline={steps.deadline}
        onSelectDeadline={steps.setDeadline}
        onCancel={() => onDeadlineClosed(false)}
        onContinue={() => onDeadlineClosed(true)}
      />
      <StepDialogs
        step={steps.invite}
        question={questionOf('confirmInviteModal')}
        outcome={outcomeOf('inviteSuccessModal')}
      />
    </>
  );
}
