/*
 * Keeps one style element in the page's head and rewrites its whole text with each look, so that
 * the rules of an earlier look don't pile up.
 */
import { focusRingStyle } from './focusRing.web';
import type { WindowLook } from './windowLook';

const style = document.createElement('style');
document.head.append(style);

export function setWindowLook({ backgroundColor, isDark, focusColor }: WindowLook): void {
  style.textContent = `
    :root { color-scheme: ${isDark ? 'dark' : 'light'} }
    body { background-color: ${backgroundColor} }
    ${focusRingStyle(focusColor)}
    /* As on a phone, a field of several lines is as high as its text. */
    textarea { field-sizing: content }
  `;
}
