import { useEffect, useEffectEvent } from 'react';

const waiting: (() => void)[] = [];

// An open modal window keeps the Escape key to itself: it stops the event at the document.
window.addEventListener('keyup', (event) => {
  if (event.key === 'Escape') waiting.at(-1)?.();
});

/** In a browser, Escape takes the place of the system's back action. */
export function useSystemBack(isActive: boolean, onBack: () => void): void {
  const goBack = useEffectEvent(onBack);

  useEffect(() => {
    if (!isActive) return;
    const handler = () => goBack();
    waiting.push(handler);
    return () => void waiting.splice(waiting.indexOf(handler), 1);
  }, [isActive]);
}
