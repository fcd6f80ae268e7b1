import { useState } from 'react';
import { useSubmission } from '#/core/api/useSubmission';
import { showFailure } from '#/core/notices/noticeStore';
import { refreshMarketplace } from '../refreshMarketplace';

interface Options {
  /** The question closes at once: the button that asked it waits. */
  closesFirst?: boolean;
  /** After a failure the question stays, with what went wrong. Otherwise a notice tells it. */
  staysOnFailure?: boolean;
}

/**
 * Something that can't be taken back, and of which the other side is told: asked, done once, and then told. `StepDialogs`
 * draws it.
 */
export function useConfirmedStep<Subject>(
  act: (subject: Subject) => Promise<unknown>,
  { closesFirst = false, staysOnFailure = false }: Options = {},
) {
  const [asked, setAsked] = useState<{ subject: Subject } | null>(null);
  const [isDone, setIsDone] = useState(false);
  const { submit, isSubmitting, errorMessage, dismissError } = useSubmission();

  const take = async ({ subject }: { subject: Subject }) => {
    if (closesFirst) setAsked(null);
    try {
      await act(subject);
    } catch (error) {
      // A refusal often means that the other side was faster.
      void refreshMarketplace();
      if (staysOnFailure) throw error;
      setAsked(null);
      return showFailure(error);
    }
    void refreshMarketplace();
    setAsked(null);
    setIsDone(true);
  };

  return {
    isAsked: asked !== null,
    isBusy: isSubmitting,
    isDone,
    errorMessage,
    ask: (subject: Subject) => {
      dismissError();
      setAsked({ subject });
    },
    confirm: () => void (asked && submit(() => take(asked))),
    close: () => {
      setAsked(null);
      setIsDone(false);
    },
  };
}

export type ConfirmedStep = Omit<ReturnType<typeof useConfirmedStep>, 'ask'>;
