import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useSyncExternalStore,
} from 'react';
import { AppState } from 'react-native';

const IsOnScreenContext = createContext(true);
const IsInFrontContext = createContext(true);

interface WhenProps {
  when: boolean;
  children: ReactNode;
}

/** For a part that stays while another takes its place, such as a bottom tab: what is inside knows that it is hidden. */
export function OnScreen({ when, children }: WhenProps) {
  return <IsOnScreenContext value={when}>{children}</IsOnScreenContext>;
}

/** For what something else can lie over, such as a screen of the stack. Part of it may still be seen. */
export function InFront({ when, children }: WhenProps) {
  const isParentInFront = useContext(IsInFrontContext);
  return <IsInFrontContext value={when && isParentInFront}>{children}</IsInFrontContext>;
}

export function useIsOnScreen(): boolean {
  return useContext(IsOnScreenContext);
}

/**
 * Whether the screen that a piece belongs to is in front: its bottom tab is shown, and neither another screen nor the
 * full player lies over it.
 */
export function useIsInFront(): boolean {
  const isInFront = useContext(IsInFrontContext);
  return useIsOnScreen() && isInFront;
}

/** For what sounds or records: nothing does under another screen. */
export function useWhenCovered(fallSilent: () => void): void {
  const isInFront = useIsInFront();
  const cover = useEffectEvent(fallSilent);
  useEffect(() => {
    if (!isInFront) cover();
  }, [isInFront]);
}

/** Whether somebody looks at it right now: it is in front, and so is the app. */
export function useIsLookedAt(): boolean {
  const isAppActive = useSyncExternalStore(followApp, isAppInFront);
  return useIsInFront() && isAppActive;
}

/**
 * Calls `look` each time somebody begins to look at it, and when `reason` has changed while they do. Unlike
 * `useIsLookedAt`, it draws nothing when the person leaves the app or comes back.
 */
export function useOnLook(look: () => void, reason?: unknown): void {
  const isInFront = useIsInFront();
  const lookNow = useEffectEvent(() => {
    if (isAppInFront()) look();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new reason calls it again
  useEffect(() => {
    if (!isInFront) return;
    lookNow();
    return followApp(() => lookNow());
  }, [isInFront, reason]);
}

/**
 * For what comes late: `const isStillInFront = useStillInFront(); await …; if (!isStillInFront()) return;`
 * False, too, when the piece itself has gone.
 */
export function useStillInFront(): () => boolean {
  const isInFront = useIsInFront();
  const answer = useRef(false);
  useLayoutEffect(() => {
    answer.current = isInFront;
    return () => {
      answer.current = false;
    };
  }, [isInFront]);
  return () => answer.current;
}

/** Tells when the person leaves the app or comes back. */
export function followApp(tell: () => void): () => void {
  const subscription = AppState.addEventListener('change', tell);
  return () => subscription.remove();
}

export const isAppInFront = () => AppState.currentState !== 'background';
