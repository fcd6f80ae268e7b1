import { useState } from 'react';
import { useStillInFront } from '#/core/navigation/inFront';
import { dismissNotice, showFailure } from '#/core/notices/noticeStore';
import { rememberPerson } from '#/core/session/personLeaves';
import { explain } from './explain';
import { withoutFieldNames } from './fieldNames';
import { useLatch } from './underWay';

interface Options {
  /** For a failure of which the server gives no reason. */
  ownWords?: string;
  /** What it changes, such as "payout": a screen that is opened anew while it runs finds it busy. */
  about?: string;
}

/**
 * For what a press asks of the server and must happen once: while it runs, further presses do nothing. A notice tells of
 * a failure, in the screen's own words where the server gives no reason.
 */
export function useSubmissionWithNotice({ ownWords, about }: Options = {}) {
  return useOneAtATime({ about, fail: (error) => showFailure(error, explain(error, ownWords)) });
}

/** The same for forms with a place for the message of a failure. When the screen has been left, a notice tells it. */
export function useSubmission({ ownWords, about }: Options = {}) {
  const [errorMessage, setErrorMessage] = useState('');
  const submission = useOneAtATime({
    about,
    begin: () => setErrorMessage(''),
    fail: (error, isWanted) => {
      const message = explain(error, ownWords);
      if (isWanted) setErrorMessage(withoutFieldNames(message));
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

interface Telling extends Pick<Options, 'about'> {
  begin?: () => void;
  fail: (error: unknown, isWanted: boolean) => void;
}

function useOneAtATime({ about, begin, fail }: Telling) {
  const { running, isFromBefore, take } = useLatch(about);
  const isWanted = useStillInFront();

  const submit = async (task: () => Promise<unknown>, subject?: string) => {
    const letGo = take(subject);
    if (!letGo) return;
    begin?.();
    dismissNotice();
    const isStillHere = rememberPerson();
    await runToItsEnd(task, letGo, (error) => {
      // Whoever has signed out has no use for a message.
      if (isStillHere()) fail(error, isWanted());
    });
  };

  return {
    submit,
    isSubmitting: running !== undefined,
    /** For `SentBefore`: a form that is busy from the start says why. */
    isFromBefore,
    /** What `submit` was told, also by a screen that has gone. */
    subject: running?.subject,
    /** Who has left has changed their mind: ask before a late answer leads on or opens something. */
    isWanted,
  };
}

async function runToItsEnd(
  task: () => Promise<unknown>,
  letGo: () => void,
  fail: (error: unknown) => void,
): Promise<void> {
  try {
    await task();
  } catch (error) {
    fail(error);
  } finally {
    letGo();
  }
}
