import { createContext, useContext, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { REPEAT_PRESS_MS } from '#/design/repeatedPress';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { spacing } from '#/design/tokens';
import { measureView } from '#/platform/measureView';

type PressInSight = (piece: View | null, act: () => void) => void;

export const PressInSightContext = createContext<PressInSight>((_piece, act) => act());

/**
 * For a press that costs money. Where only part of the piece is in sight, it may be meant for what floats over the page, and
 * brings the whole into sight. While the page moves, and a moment longer, it does nothing.
 */
export const usePressInSight = () => useContext(PressInSightContext);

/** A finger that wants a bar may land so far from it. */
const BESIDE_BARS = spacing.s3;

/** For the page itself. `frame` is the view around it, `start` one at the top of what scrolls. */
export function usePageInSight() {
  const page = useRef<ScrollView>(null);
  const frame = useRef<View>(null);
  const start = useRef<View>(null);
  const scrolledAt = useRef(0);
  const covered = useRoomAtFoot() + BESIDE_BARS;

  const pressInSight: PressInSight = (piece, act) => {
    // The clock may have been set back since.
    if (Math.abs(Date.now() - scrolledAt.current) < REPEAT_PRESS_MS) return;
    measureView(frame.current, (sight) =>
      measureView(start.current, ({ y: startY }) =>
        measureView(piece, ({ y, height }) => {
          const room = sight.height - covered;
          const isInSight = y >= sight.y && y + height <= sight.y + room;
          // What is higher than the room is never wholly in sight.
          if (isInSight || height > room) act();
          else page.current?.scrollTo({ y: y - startY - (room - height) / 2 });
        }),
      ),
    );
  };
  const onScroll = () => {
    scrolledAt.current = Date.now();
  };

  return { page, frame, start, onScroll, pressInSight };
}
