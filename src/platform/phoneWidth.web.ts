// In a wide browser window the app is a column of a phone's width. As a box of its own the page keeps sheets and
// dialogs inside too, and whoever asks for the window's width hears the column's.

const PHONE_WIDTH = 430;

const style = document.createElement('style');
style.textContent = `
  @media (min-width: ${PHONE_WIDTH + 1}px) {
    html { width: ${PHONE_WIDTH}px; margin: 0 auto; transform: translate(0); background: #e5e5ea; }
    @media (prefers-color-scheme: dark) { html { background: #0e0e0f; } }
  }`;
document.head.append(style);

const viewport = window.visualViewport;
const measure = Object.getOwnPropertyDescriptor(VisualViewport.prototype, 'width')?.get;
if (viewport && measure) {
  Object.defineProperty(viewport, 'width', {
    get: () => Math.min(measure.call(viewport), PHONE_WIDTH / viewport.scale),
  });
}

export {};
