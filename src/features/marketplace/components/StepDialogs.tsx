/*
 * Draws both ends of a ConfirmedStep: the question while isAsked, the outcome once isDone. It
 * keeps no state; confirming and closing go back to the step, whose flags then show or hide the
 * dialogs.
 */
import { GenericModal } from '#/design/components/GenericModal';
import { palette } from '#/design/tokens';
import type { ConfirmedStep } from './useConfirmedStep';

interface StepDialogsProps {
  step: ConfirmedStep;
  question: { title: string; message: string; confirm: string; cancel: string };
  /** Left out, the page itself shows it. */
  outcome?: { title: string; message: string; close: string };
  isSerious?: boolean;
  onOutcomeClosed?: () => void;
}

/** Asks before a step is taken, and tells what has come of it. */
export function StepDialogs({
  step,
  question,
  outcome,
  isSerious = false,
  onOutcomeClosed,
}: StepDialogsProps) {
  // Both ways out of the outcome lead here. step.close clears isDone before onOutcomeClosed runs,
  // so the dialog is already told to go when the caller moves on, for instance to another page.
  const closeOutcome = () => {
    step.close();
    onOutcomeClosed?.();
  };
  return (
    <>
      <GenericModal
        visible={step.isAsked}
        variant="destructive"
        title={question.title}
        message={question.message}
        confirmText={question.confirm}
        confirmColor={isSerious ? undefined : palette.orange500}
        cancelText={question.cancel}
        isBusy={step.isBusy}
        errorMessage={step.errorMessage}
        onConfirm={step.confirm}
        onClose={step.close}
      />
      {outcome && (
        <GenericModal
          visible={step.isDone}
          variant="destructive"
          title={outcome.title}
          message={outcome.message}
          confirmText={outcome.close}
          confirmColor={palette.orange500}
          onConfirm={closeOutcome}
          onClose={closeOutcome}
        />
      )}
    </>
  );
}
