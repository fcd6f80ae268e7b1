import { useRef, useState } from 'react';
import { useStillInFront } from '#/core/navigation/inFront';
import { dismissNotice, showFailure } from '#/core/notices/noticeStore';
import { rememberPerson } from '#/core/session/personLeaves';
import { UNEXPLAINED_MESSAGE } from './appError';
import { explain } from './explain';

/**
 * For what a press asks of the server and must happen once: while it runs, further presses do nothing. A failure leaves
 * its message to show, or the screen's own words where the server gives no reason; when the screen has been left, a
 * notice tells it.
 */
export function useSubmission(ownWords = UNEXPLAINED_MESSAGE) {
  const isRunning = useRef(false);
  const isWanted = useStillInFront();
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [errorMessage, setErrorMessage] = useState('');

  const submit = async (task: () => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsSubmitting(true);
    setErrorMessage('');
    dismissNotice();
    const isStillHere = rememberPerson();
    try {
      await task();
    } catch (error) {
      // Whoever has signed out has no use for a message.
      if (!isStillHere()) return;
      if (isWanted()) setErrorMessage(explain(error, ownWords));
      else showFailure(error);
    } finally {
      isRunning.current = false;
      setIsSubmitting(false);
    }
  };

  return {
    submit,
    isSubmitting,
    errorMessage,
    /** For what goes wrong in the same form without being sent. */
    showError: setErrorMessage,
    dismissError: () => setErrorMessage(''),
    /** Who has left has changed their mind: ask before a late answer leads on or opens something. */
    isWanted,
  };
}
