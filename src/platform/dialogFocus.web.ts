import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import type * as phone from './dialogFocus';

const FOCUSABLE = 'a[href], button:enabled, input:enabled, textarea:enabled, select:enabled, [tabindex="0"]';

/** What had the focus before what has it now. */
let before: EventTarget | null = null;
document.addEventListener('focusin', ({ relatedTarget }) => {
  before = relatedTarget;
});

/** The keyboard moves into the dialog, stays there while it is open, and then goes back to where it was. */
export function useDialogFocus(isOpen = true): RefObject<View | null> {
  const ref = useRef<View>(null);

  useEffect(() => {
    if (!isOpen) return;
    const dialog = ref.current as unknown as HTMLElement;
    // A field inside may have taken it already.
    const isInside = dialog.contains(document.activeElement);
    const cameFrom = isInside ? before : document.activeElement;
    // A sheet still stands below its screen, which must not scroll to it.
    if (!isInside) dialog.focus({ preventScroll: true });

    const stayInside = (event: KeyboardEvent) => {
      if (event.key !== 'Tab') return;
      const { activeElement } = document;
      // What had the focus may be gone, as a comment that was deleted.
      const isLost = activeElement === document.body && !dialog.closest('[aria-hidden=true]');
      if (!isLost && !dialog.contains(activeElement)) return;
      const reachable = Array.from(dialog.querySelectorAll<HTMLElement>(FOCUSABLE));
      const [first, last] = [reachable.at(0), reachable.at(-1)];
      const leaves = event.shiftKey
        ? activeElement === first || activeElement === dialog
        : activeElement === last || reachable.length === 0;
      const startAgain = () => (event.shiftKey ? last : first)?.focus();
      if (isLost) {
        // The browser goes on from where it was, which may lead out of the dialog.
        setTimeout(() => !dialog.contains(document.activeElement) && startAgain());
      } else if (leaves) {
        event.preventDefault();
        startAgain();
      }
    };
    document.addEventListener('keydown', stayInside);
    // What takes the focus while its sheet still rises is scrolled to, in a frame that nobody could scroll back.
    const standStill = ({ target }: Event) => {
      if (target instanceof HTMLElement && getComputedStyle(target).overflowY === 'hidden')
        target.scrollTop = 0;
    };
    dialog.addEventListener('scroll', standStill, { capture: true });

    return () => {
      document.removeEventListener('keydown', stayInside);
      dialog.removeEventListener('scroll', standStill, { capture: true });
      const { activeElement } = document;
      const isElsewhere = activeElement !== document.body && !dialog.contains(activeElement);
      if (cameFrom instanceof HTMLElement && !isElsewhere) cameFrom.focus({ preventScroll: true });
    };
  }, [isOpen]);

  return ref;
}

/** Each dialog gives it back by itself. */
export const useFocusAfterDialogs: typeof phone.useFocusAfterDialogs = () => ({});
