const PRESSED_BY_SPACE = '[role=switch], [role=checkbox], [role=radio], [role=tab], [role=option]';

// React Native Web lets the space key press buttons only; on the other controls it would scroll the page.
document.addEventListener('keydown', (event) => {
  if (event.key !== ' ' || !(event.target instanceof HTMLElement)) return;
  if (!event.target.matches(PRESSED_BY_SPACE)) return;
  event.preventDefault();
  if (!event.repeat) event.target.click();
});
