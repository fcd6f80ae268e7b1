/*
 * Builds a modal dialog from plain DOM elements for each call and removes it once closed. Buttons,
 * Escape and the handlers all meet in the close event, where returnValue tells which button was
 * pressed, if any.
 */
import type { AlertButton } from './alert';

const STYLE = `
  dialog.alert { border: 0; border-radius: 14px; padding: 20px; width: min(300px, 80vw);
    color: light-dark(#111, #fff); background: light-dark(#fff, #262626);
    font: 15px/1.4 system-ui, sans-serif; box-shadow: 0 12px 40px rgb(0 0 0 / .35) }
  dialog.alert::backdrop { background: rgb(0 0 0 / .5) }
  dialog.alert h2 { font-size: 17px; margin: 0 0 8px }
  dialog.alert p { margin: 0 0 16px }
  dialog.alert form { display: flex; justify-content: flex-end; flex-wrap: wrap; gap: 8px }
  dialog.alert button { border: 0; background: none; padding: 10px 12px; border-radius: 8px; font: inherit;
    font-weight: 600; color: light-dark(#c2410c, #fb923c); cursor: pointer }
  dialog.alert button[data-style=destructive] { color: light-dark(#c81e1e, #f87171) }
`;

/** React Native Web's own Alert does nothing, so the page shows a dialog of its own. */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]): void {
  const dialog = document.createElement('dialog');
  dialog.className = 'alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.append(element('style', STYLE), element('h2', title));
  if (message) dialog.append(element('p', message));

  const form = document.createElement('form');
  form.method = 'dialog';
  for (const [index, { text, style = 'default' }] of buttons.entries()) {
    const button = element('button', text);
    // A form with the method "dialog" closes its dialog with the value of the pressed button. The
    // second of two buttons gives "1", and the close listener then runs buttons[1].onPress.
    button.value = String(index);
    button.dataset.style = style;
    form.append(button);
  }
  dialog.append(form);

  dialog.addEventListener('close', () => {
    dialog.remove();
    // Escape closes without a value, as the system's back button does.
    if (dialog.returnValue !== '') buttons[Number(dialog.returnValue)]?.onPress?.();
  });
  // The dialog must be in the document first, or showModal throws.
  document.body.append(dialog);
  dialog.showModal();
}

/**
 * Sets textContent, so a title or message that contains markup is shown as it is written.
 */
function element<Tag extends 'style' | 'h2' | 'p' | 'button'>(tag: Tag, text: string) {
  const node = document.createElement(tag);
  node.textContent = text;
  return node;
}
