import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** For a list into which others write: who is at the top sees the newest row at once, and nobody else loses their place. */
export function useLiveList() {
  const [isAtTop, setIsAtTop] = useState(true);
  return {
    maintainVisibleContentPosition: { disabled: isAtTop },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setIsAtTop(nativeEvent.contentOffset.y <= 0),
  };
}
