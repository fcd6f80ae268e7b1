import { useRef, useState } from 'react';
import type { GestureResponderEvent, LayoutChangeEvent } from 'react-native';
import { clampSeekSeconds } from '#/core/playback/playbackPosition';

/**
 * Makes a view a line along which a finger looks for a place in a song or video. The player goes there once the finger
 * is lifted. What lies inside the view must let touches through.
 */
export function useScrubber(duration: number, onSeek: (seconds: number) => void) {
  /** In seconds; null while no finger is there. */
  const [dragPosition, setDragPosition] = useState<number | null>(null);
  const line = useRef({ left: 0, width: 0 });
  const canSeek = duration > 0;

  const secondsAt = ({ nativeEvent }: GestureResponderEvent) => {
    const { left, width } = line.current;
    return clampSeekSeconds(((nativeEvent.pageX - left) / width) * duration, duration);
  };

  const drop = () => {
    setDragPosition(null);
    if (dragPosition !== null) onSeek(dragPosition);
  };

  return {
    dragPosition,
    scrubbing: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        line.current.width = nativeEvent.layout.width;
      },
      onStartShouldSetResponder: () => canSeek,
      onMoveShouldSetResponder: () => canSeek,
      onResponderGrant: (event: GestureResponderEvent) => {
        if (line.current.width === 0) return;
        const { pageX, locationX } = event.nativeEvent;
        line.current.left = pageX - locationX;
        setDragPosition(secondsAt(event));
      },
      onResponderMove: (event: GestureResponderEvent) => {
        if (dragPosition !== null) setDragPosition(secondsAt(event));
      },
      onResponderTerminationRequest: () => false,
      onResponderRelease: drop,
      onResponderTerminate: drop,
    },
  };
}
