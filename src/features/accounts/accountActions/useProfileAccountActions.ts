/*
 * Runs one dialog through several questions. `question` picks an entry of `questions`, and
 * `isModalOpen` says whether it shows. A confirmed answer closes the dialog and starts a
 * submission; a deletion then opens it again with its outcome, while signing out doesn't.
 */
import { useState } from 'react';
import { explain } from '#/core/api/explain';
import { withoutFieldNames } from '#/core/api/fieldNames';
import { messageOf } from '#/core/api/messageOf';
import { useSubmission } from '#/core/api/useSubmission';
import { useTranslation } from '#/core/texts/I18nProvider';
import { palette } from '#/design/tokens';
import { signOut } from '../signOut';
import { requestAccountDeletion } from '../support/service';

/**
 * Each name is a key of `questions` below, so a new one needs an entry there.
 */
type Question = 'signOut' | 'delete' | 'deletionRequested' | 'deletionFailed';

/** Signing out and asking for the account's deletion: `<GenericModal {...modalConfig} />` asks before, and tells after. */
export function useProfileAccountActions({ hasUnpublished }: { hasUnpublished: boolean }) {
  const t = useTranslation('Profile');
  // One submission for each action, so that each has its own busy flag.
  const signingOut = useSubmission();
  const deletion = useSubmission();
  const [isModalOpen, setIsModalOpen] = useState(false);
  // It stays after the answer: the dialog still shows it while it fades.
  const [question, setQuestion] = useState<Question>('signOut');
  // Read by `deletionFailed` alone, and set before that question is asked.
  const [failure, setFailure] = useState('');

  const ask = (next: Question) => {
    setQuestion(next);
    setIsModalOpen(true);
  };
  // Leaves `question` as it is, or the texts would change during the fade.
  const close = () => setIsModalOpen(false);

  const confirmSignOut = () => {
    close();
    void signingOut.submit(async () => {
      // The error ends here, so `submit` takes the sign-out as done.
      try {
        await signOut();
      } catch (error) {
        // Nobody is signed in any more, but something of theirs is still stored.
        console.error('Sign-out left data behind', messageOf(error));
      }
    });
  };

  const confirmDeletion = () => {
    close();
    void deletion.submit(async () => {
      try {
        await requestAccountDeletion();
        ask('deletionRequested');
      } catch (error) {
        // Nobody waits for the outcome any more: no dialog opens, and `submit` gets the error.
        if (!deletion.isWanted()) throw error;
        setFailure(withoutFieldNames(explain(error)));
        ask('deletionFailed');
      }
    });
  };

  // Built anew on each render, so the texts follow the language and `failure`. `as const` keeps
  // 'destructive' a literal instead of a plain string.
  const questions = {
    signOut: {
      title: t('signOutModal.title'),
      message: hasUnpublished
        ? `${t('signOutModal.message')} ${t('signOutModal.unpublished')}`
        : t('signOutModal.message'),
      confirmText: t('signOutModal.confirm'),
      cancelText: t('signOutModal.cancel'),
      cancelColor: palette.orange500,
      onConfirm: confirmSignOut,
    },
    delete: {
      variant: 'destructive',
      title: t('deleteModal.title'),
      message: t('deleteModal.message'),
      confirmText: t('deleteModal.confirm'),
      cancelText: t('deleteModal.cancel'),
      onConfirm: confirmDeletion,
    },
    deletionRequested: {
      title: t('deletionRequested.title'),
      message: t('deletionRequested.message'),
      confirmText: t('deletionRequested.ok'),
      onConfirm: close,
    },
    deletionFailed: {
      title: t('deletionFailed.title'),
      message: failure,
      confirmText: t('retry'),
      cancelText: t('deleteModal.cancel'),
      onConfirm: confirmDeletion,
    },
  } as const;

  return {
    isLoggingOut: signingOut.isSubmitting,
    isRequestingDeletion: deletion.isSubmitting,
    // Only asks. The work starts in the `onConfirm` of the question.
    openSignOutModal: () => ask('signOut'),
    openDeleteModal: () => ask('delete'),
    modalConfig: { visible: isModalOpen, onClose: close, ...questions[question] },
  };
}
