import type { DialogButton, Dialogs } from './types';

const STYLE = {
  dialog:
    'border:0;border-radius:16px;padding:20px;max-width:300px;width:80%;font:15px system-ui;color:#111315;box-shadow:0 8px 40px #0006',
  title: 'font-size:17px;font-weight:600;margin:0 0 8px',
  message: 'margin:0 0 16px;white-space:pre-line',
  buttons: 'display:flex;justify-content:flex-end;gap:8px;flex-wrap:wrap',
  button: 'border:0;background:none;padding:10px 12px;font:600 15px system-ui;cursor:pointer;color:#0b7a5c',
};

function element<K extends keyof HTMLElementTagNameMap>(name: K, css: string, text = '') {
  const made = document.createElement(name);
  made.style.cssText = css;
  made.textContent = text;
  // As on the phone, the first letter of a text decides its direction.
  if (text) made.dir = 'auto';
  return made;
}

function alert(title: string, message = '', buttons: DialogButton[] = [{ text: 'OK' }]) {
  const dialog = element('dialog', STYLE.dialog);
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  const row = element('div', STYLE.buttons);
  for (const { text, style, onPress } of buttons) {
    const button = element('button', STYLE.button, text);
    if (style === 'destructive') button.style.color = '#c81e1e';
    button.onclick = () => {
      dialog.close();
      dialog.remove();
      onPress?.();
    };
    row.append(button);
  }
  dialog.append(element('h2', STYLE.title, title), element('p', STYLE.message, message), row);
  dialog.oncancel = (event) => event.preventDefault();
  document.body.append(dialog);
  dialog.showModal();
}

export const dialogs: Dialogs = { alert };
