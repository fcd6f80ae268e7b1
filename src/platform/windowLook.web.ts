import type { WindowLook } from './windowLook';

const style = document.createElement('style');
document.head.append(style);

export function setWindowLook({ backgroundColor, isDark, focusColor }: WindowLook): void {
  style.textContent = `
    :root { color-scheme: ${isDark ? 'dark' : 'light'} }
    body { background-color: ${backgroundColor} }
    :focus-visible { outline: 2px solid ${focusColor}; outline-offset: 2px }
  `;
}
