import { useEffect, useEffectEvent } from 'react';

const waiting: (() => void)[] = [];

// An open modal window keeps the Escape key to itself: it stops the event at the document.
window.addEventListener('keyup', (event) => {
  if (event.key === 'Escape') waiting.at(-1)?.();
});

/** What TypeScript's own library doesn't know yet. */
interface NavigateEvent extends Event {
  navigationType: string;
  userInitiated: boolean;
  destination: { index: number };
}
interface BrowserNavigation extends EventTarget {
  currentEntry: { index: number } | null;
}
const { navigation } = window as { navigation?: BrowserNavigation };

// Browsers let themselves be held only once between two presses: a second Back leads away.
navigation?.addEventListener('navigate', (event) => {
  const { navigationType, userInitiated, destination, cancelable } = event as NavigateEvent;
  const isBack = navigationType === 'traverse' && destination.index < (navigation.currentEntry?.index ?? 0);
  const goBack = waiting.at(-1);
  if (!isBack || !userInitiated || !cancelable || !goBack) return;
  event.preventDefault();
  goBack();
});

/** In a browser, its own Back and Escape take the place of the system's back action. */
export function useSystemBack(isActive: boolean, onBack: () => void): void {
  const goBack = useEffectEvent(onBack);

  useEffect(() => {
    if (!isActive) return;
    const handler = () => goBack();
    waiting.push(handler);
    return () => void waiting.splice(waiting.indexOf(handler), 1);
  }, [isActive]);
}
