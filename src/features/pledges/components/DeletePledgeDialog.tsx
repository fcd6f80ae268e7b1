import { AppError } from '#/core/api/appError';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericModal } from '#/design/components/GenericModal';
import { palette } from '#/design/tokens';
import { useDeletePledge } from '../queries';

interface DeletePledgeDialogProps {
  /** Null: nothing is asked. */
  pledgeId: string | null;
  onClose: () => void;
  onDeleted?: () => void;
}

/** Asks, deletes, and tells what went wrong. */
export function DeletePledgeDialog({ pledgeId, onClose, onDeleted }: DeletePledgeDialogProps) {
  const t = useTranslation('MyPledges');
  const { mutateAsync: deletePledge } = useDeletePledge();
  const { submit, isSubmitting, isWanted } = useSubmissionWithNotice({ ownWords: t('deleteError') });

  const confirm = () =>
    submit(async () => {
      if (!pledgeId) return;
      try {
        await deletePledge(pledgeId);
      } catch (error) {
        // The words of a refusal are meant for people.
        throw error instanceof AppError && error.code === 'REFUSED' ? error : new Error(t('deleteError'));
      } finally {
        onClose();
      }
      if (isWanted()) onDeleted?.();
    });

  return (
    <GenericModal
      visible={pledgeId !== null}
      variant="destructive"
      title={t('deleteModalTitle')}
      message={t('deleteModalMessage')}
      confirmText={t('deleteConfirm')}
      confirmColor={palette.red200}
      cancelText={t('back')}
      isBusy={isSubmitting}
      onConfirm={() => void confirm()}
      onClose={onClose}
    />
  );
}
