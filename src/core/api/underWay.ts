import { useId } from 'react';
import { create } from 'zustand';
import { onPersonLeaves } from '#/core/session/personLeaves';

interface Run {
  /** Which of several things on the screen it is for, such as a bundle's id. */
  subject?: string;
  /** The form or button that has sent it. */
  place: string;
}

/** What was asked of the server and has no outcome yet, also when its screen has gone. */
const useUnderWay = create<Readonly<Record<string, Run | undefined>>>(() => ({}));

onPersonLeaves(() => useUnderWay.setState({}, true));

export const isUnderWay = (about: string): boolean => useUnderWay.getState()[about] !== undefined;

/**
 * One request at a time for what it is `about`, such as "payout", on whichever screen. What belongs to one of a person's
 * profiles has its id in the name. Without a name, only the place that calls this counts.
 */
export function useLatch(about?: string) {
  const place = useId();
  const key = about ?? place;
  const running = useUnderWay((runs) => runs[key]);
  return {
    running,
    /** It was sent by a form that has been left, and this one only waits for it. */
    isFromBefore: running !== undefined && running.place !== place,
    /** Answers with what lets go again, or with null while something runs. */
    take(subject?: string): (() => void) | null {
      if (useUnderWay.getState()[key]) return null;
      const run = { subject, place };
      useUnderWay.setState({ [key]: run });
      return () => end(key, run);
    },
  };
}

function end(key: string, run: Run): void {
  const { [key]: current, ...others } = useUnderWay.getState();
  // The next person may have taken it since.
  if (current === run) useUnderWay.setState(others, true);
}
