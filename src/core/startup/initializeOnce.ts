import { messageOf } from '#/core/api/messageOf';

/** A starter that runs its task once a run, however often it is called, and never fails: what fails is logged. */
export function initializeOnce(task: () => Promise<unknown>, message: string): () => Promise<void> {
  let run: Promise<void> | undefined;
  return () => {
    run ??= Promise.resolve()
      .then(task)
      .then(
        () => {},
        (error: unknown) => console.error(message, messageOf(error)),
      );
    return run;
  };
}
