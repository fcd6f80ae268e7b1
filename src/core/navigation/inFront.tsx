import { useIsFocused } from 'expo-router';
import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useRef,
  useSyncExternalStore,
} from 'react';
import { AppState } from 'react-native';

const IsOnScreenContext = createContext(true);

/** For a part that stays while another takes its place, such as a bottom tab: what is inside knows that it is hidden. */
export function OnScreen({ when, children }: { when: boolean; children: ReactNode }) {
  return <IsOnScreenContext value={when}>{children}</IsOnScreenContext>;
}

export function useIsOnScreen(): boolean {
  return useContext(IsOnScreenContext);
}

/** Whether the screen that a piece belongs to is in front: no other one lies over it, and its bottom tab is shown. */
export function useIsInFront(): boolean {
  const isFocused = useIsFocused();
  return useIsOnScreen() && isFocused;
}

/** Whether somebody looks at it right now: it is in front, and so is the app. */
export function useIsLookedAt(): boolean {
  const isAppActive = useSyncExternalStore(followApp, isAppInFront);
  return useIsInFront() && isAppActive;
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

function followApp(tell: () => void): () => void {
  const subscription = AppState.addEventListener('change', tell);
  return () => subscription.remove();
}

const isAppInFront = () => AppState.currentState !== 'background';
