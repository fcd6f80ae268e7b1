import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const NEAR = 80;

/** For a page whose last part loads more of itself: when the end was near last, or 0. */
export function useScrollNearBottom() {
  const [scrollNearBottom, setScrollNearBottom] = useState(0);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR) {
      setScrollNearBottom(Date.now());
    }
  };
  return { scrollNearBottom, onScroll };
}
