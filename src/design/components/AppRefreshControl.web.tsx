import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { radius, spacing, stroke } from '../tokens';
import { type AppRefreshControlProps, useRefreshing, useRefreshOffset } from './refreshing';
import { Text } from './Text';

/**
 * A browser's lists can't be pulled: a finger or wheel that goes on at the top does the same. The button shows itself
 * while it works and to those who come by keyboard.
 */
export function AppRefreshControl(props: AppRefreshControlProps) {
  const { colors } = useTheme().theme;
  const { isRefreshing, refresh } = useRefreshing(props);
  const offset = useRefreshOffset();
  const [isFocused, setIsFocused] = useState(false);
  const color = colors.textPrimary;
  const frame = useRef<View>(null);
  usePullAtTop(frame, refresh);

  // The list hands over its content and style.
  return (
    <View ref={frame} style={props.style}>
      {props.children}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Refresh"
        aria-busy={isRefreshing}
        disabled={isRefreshing}
        onPress={refresh}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[
          styles.button,
          {
            top: props.progressViewOffset ?? offset,
            backgroundColor: colors.raised,
            borderColor: colors.border,
          },
          !isRefreshing && !isFocused && styles.unseen,
        ]}
      >
        {isRefreshing ? <ActivityIndicator size="small" color={color} /> : <Text color={color}>↻</Text>}
      </Pressable>
    </View>
  );
}

const PULL_LENGTH = 80;

/** A wheel that has been still for so long begins anew. What still rolls when it reaches the top is no pull. */
const WHEEL_PAUSE_MS = 200;

function usePullAtTop(frame: RefObject<View | null>, refresh: () => void): void {
  const onPulled = useEffectEvent(refresh);

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    /** Null while the movement can't become a pull, because it began further down or has already been one. */
    let length: number | null = null;
    let fingerY = 0;
    let wheelAt = Number.NEGATIVE_INFINITY;

    const begin = () => {
      length = element.firstElementChild?.scrollTop === 0 ? 0 : null;
    };
    const pull = (distance: number) => {
      if (length === null) return;
      length += distance;
      if (length < PULL_LENGTH) return;
      length = null;
      onPulled();
    };

    const listening = new AbortController();
    const options = { passive: true, signal: listening.signal };
    const listen = element.addEventListener.bind(element);
    listen(
      'wheel',
      ({ deltaY, timeStamp }) => {
        if (timeStamp - wheelAt > WHEEL_PAUSE_MS) begin();
        wheelAt = timeStamp;
        pull(-deltaY);
      },
      options,
    );
    listen(
      'touchstart',
      ({ touches }) => {
        fingerY = touches[0]?.clientY ?? 0;
        begin();
      },
      options,
    );
    listen(
      'touchmove',
      ({ touches }) => {
        const y = touches[0]?.clientY ?? fingerY;
        pull(y - fingerY);
        fingerY = y;
      },
      options,
    );
    return () => listening.abort();
  }, [frame]);
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: spacing.s7,
    height: spacing.s7,
    borderRadius: radius.full,
    borderWidth: stroke.s1,
  },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
