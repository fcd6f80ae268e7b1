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
  /** The same, also when the finger is lifted before its last move has been drawn. */
  const latest = useRef<number | null>(null);
  const line = useRef({ left: 0, width: 0 });
  const canSeek = duration > 0;

  const secondsAt = ({ nativeEvent }: GestureResponderEvent) => {
    const { left, width } = line.current;
    return clampSeekSeconds(((nativeEvent.pageX - left) / width) * duration, duration);
  };

  const drag = (seconds: number | null) => {
    latest.current = seconds;
    setDragPosition(seconds);
  };

  const drop = () => {
    const chosen = latest.current;
    drag(null);
    if (chosen !== null) onSeek(chosen);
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
        drag(secondsAt(event));
      },
      onResponderMove: (event: GestureResponderEvent) => {
        if (latest.current !== null) drag(secondsAt(event));
      },
      onResponderTerminationRequest: () => false,
      onResponderRelease: drop,
      onResponderTerminate: drop,
    },
  };
}
