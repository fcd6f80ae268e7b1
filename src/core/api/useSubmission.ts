import { useRef, useState } from 'react';
import { useStillInFront } from '#/core/navigation/inFront';
import { dismissNotice, showFailure } from '#/core/notices/noticeStore';
import { rememberPerson } from '#/core/session/personLeaves';
import { UNEXPLAINED_MESSAGE } from './appError';
import { explain } from './explain';

/**
 * For what a press asks of the server and must happen once: while it runs, further presses do nothing. A notice tells of
 * a failure, in the screen's own words where the server gives no reason.
 */
export function useSubmissionWithNotice(ownWords = UNEXPLAINED_MESSAGE) {
  return useOneAtATime({ fail: (error) => showFailure(error, explain(error, ownWords)) });
}

/** The same for forms with a place for the message of a failure. When the screen has been left, a notice tells it. */
export function useSubmission(ownWords = UNEXPLAINED_MESSAGE) {
  const [errorMessage, setErrorMessage] = useState('');
  const submission = useOneAtATime({
    begin: () => setErrorMessage(''),
    fail: (error, isWanted) => {
      const message = explain(error, ownWords);
      if (isWanted) setErrorMessage(message);
      else showFailure(error, message);
    },
  });
  return {
    ...submission,
    errorMessage,
    /** For what goes wrong in the same form without being sent. */
    showError: setErrorMessage,
    dismissError: () => setErrorMessage(''),
  };
}

interface Telling {
  begin?: () => void;
  fail: (error: unknown, isWanted: boolean) => void;
}

function useOneAtATime({ begin, fail }: Telling) {
  const isRunning = useRef(false);
  const isWanted = useStillInFront();
  const [isSubmitting, setIsSubmitting] = useState(false);

  const submit = async (task: () => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsSubmitting(true);
    begin?.();
    dismissNotice();
    const isStillHere = rememberPerson();
    try {
      await task();
    } catch (error) {
      // Whoever has signed out has no use for a message.
      if (isStillHere()) fail(error, isWanted());
    } finally {
      isRunning.current = false;
      setIsSubmitting(false);
    }
  };

  return {
    submit,
    isSubmitting,
    /** Who has left has changed their mind: ask before a late answer leads on or opens something. */
    isWanted,
  };
}
