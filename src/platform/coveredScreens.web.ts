// Screens that lie under another one are taken out of the layout in a browser. There they would have no size, and
// lists would lose their places. Invisible, they keep both, as on a phone.
const style = document.createElement('style');
style.textContent = `
  [aria-hidden='true'][style*='display: none'] { display: flex !important; visibility: hidden }`;
document.head.append(style);

export {};
