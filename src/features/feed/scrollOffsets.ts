import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { onPersonLeaves } from '#/core/session/personLeaves';

/** How far lists were scrolled when their screens went away. */
const offsets = new Map<string, number>();

onPersonLeaves(() => offsets.clear());

export function useScrollRestoration(key: string) {
  const [savedOffset] = useState(() => offsets.get(key) ?? 0);
  const [isAtTop, setIsAtTop] = useState(savedOffset === 0);

  return {
    /** Where the list was left before this screen was made. */
    savedOffset,
    isAtTop,
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      // Below 0 while the list is pulled down past its top.
      const offset = Math.max(nativeEvent.contentOffset.y, 0);
      offsets.set(key, offset);
      setIsAtTop(offset === 0);
    },
  };
}
