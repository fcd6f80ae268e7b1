import { useContext, useEffect } from 'react';
import { create } from 'zustand';
import { useIsInFront } from '#/core/navigation/inFront';
import { type Foot, FootContext } from './roomAtFoot';
import { useTheme } from './theme/ThemeProvider';

/** The height that leaves a large button at the foot of a form free. */
export const ABOVE_SUBMIT = 116;

interface Place {
  foot: Foot;
  /** Of the buttons at the foot. */
  height: number;
  /** As what they lie over: a white notice would glare in a dark player. */
  isDark: boolean;
}

const usePlaces = create<{ places: readonly Place[] }>()(() => ({ places: [] }));

/**
 * For whatever fills the screen: notices stand above its lowest buttons, which may be needed next. With null they stay
 * where they are.
 */
export function useKeepNoticesAbove(height: number | null): void {
  const isInFront = useIsInFront();
  const foot = useContext(FootContext);
  const { isDark } = useTheme();
  useEffect(() => {
    if (!isInFront || height === null) return;
    const place = { foot, height, isDark };
    usePlaces.setState(({ places }) => ({ places: [...places, place] }));
    return () => usePlaces.setState(({ places }) => ({ places: places.filter((other) => other !== place) }));
  }, [foot, height, isDark, isInFront]);
}

/** Of what has come to the front last. Undefined when it is a screen that says nothing of it. */
export function useNoticePlace(): Place | undefined {
  return usePlaces(({ places }) => places.at(-1));
}
