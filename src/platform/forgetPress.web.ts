/** A browser still tells the button on which a swipe began and ended that it was clicked. Nobody else hears of it. */
export function forgetPress(): void {
  const swallow = (event: Event) => event.stopPropagation();
  window.addEventListener('click', swallow, { capture: true });
  const stop = () => setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
  for (const end of ['pointerup', 'pointercancel']) window.addEventListener(end, stop, { once: true });
}
