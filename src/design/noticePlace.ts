import { useEffect } from 'react';
import { create } from 'zustand';
import { useIsInFront } from '#/core/navigation/inFront';

interface Foot {
  height: number;
}

const useFeet = create<{ feet: readonly Foot[] }>()(() => ({ feet: [] }));

/** For whatever fills the screen: notices stand above its lowest buttons, which may be needed next. */
export function useKeepNoticesAbove(height: number): void {
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return;
    const foot = { height };
    useFeet.setState(({ feet }) => ({ feet: [...feet, foot] }));
    return () => useFeet.setState(({ feet }) => ({ feet: feet.filter((other) => other !== foot) }));
  }, [height, isInFront]);
}

/** Of what has come to the front last. Undefined when it is a screen that says nothing of it. */
export function useFootBelowNotices(): number | undefined {
  return useFeet(({ feet }) => feet.at(-1)?.height);
}
