import type { AlertButton } from '../contract';
import { hostPlatform } from '../device/platform';
import { noteNewSight } from '../secondPress';
import { TELEVISION_BACK_CODES } from './backHandler';
import css from './dialog.css?inline';

const MAXIMUM_BUTTONS = 3;
const NEXT_KEYS = ['ArrowRight', 'ArrowDown'];
const PREVIOUS_KEYS = ['ArrowLeft', 'ArrowUp'];

interface DialogContent {
  readonly title: string;
  readonly message?: string;
  readonly buttons: readonly AlertButton[];
}

/**
 * Shows a dialog over the whole page, outside the app's React views. Resolves with the pressed button, or with
 * undefined if the browser closes the dialog: after several presses of Escape, no page can prevent that.
 */
export function showDialog({ title, message, buttons }: DialogContent): Promise<AlertButton | undefined> {
  const dialog = document.createElement('dialog');
  dialog.className = 'host-dialog';
  dialog.dataset.testid = 'host-dialog';
  if (hostPlatform.isTV) dialog.dataset.device = 'television';

  const shown = buttons.slice(0, MAXIMUM_BUTTONS);
  const elements = shown.map(({ text, style = 'default' }, index) => {
    const element = textElement('button', text);
    element.dataset.style = style;
    element.onclick = () => {
      dialog.close(String(index));
      noteNewSight();
    };
    return element;
  });
  const row = document.createElement('div');
  row.append(...elements);

  dialog.append(textElement('style', css), textElement('h2', title), textElement('p', message ?? ''), row);
  dialog.onkeydown = (event) => {
    event.stopPropagation(); // the app behind the dialog must not receive the keys
    moveFocus(elements, event.key);
  };
  // the back key presses the Cancel button, and does nothing in a dialog without this button
  const cancel = shown.findIndex(({ style }) => style === 'cancel');
  const pressBack = () => {
    if (cancel >= 0) dialog.close(String(cancel));
  };
  dialog.oncancel = (event) => {
    event.preventDefault();
    pressBack();
  };
  // A `dialog` element ignores the back key of remote controls. It also misses the browser's Back button,
  // which sends Escape to the document.
  const takeBack = (event: KeyboardEvent) => {
    const isBrowserBack = event.target === document && event.key === 'Escape';
    if (!isBrowserBack && !TELEVISION_BACK_CODES.includes(event.keyCode)) return;
    event.stopImmediatePropagation();
    pressBack();
  };
  document.addEventListener('keydown', takeBack, { capture: true });

  document.body.append(dialog);
  dialog.showModal();
  noteNewSight();

  return new Promise((resolve) => {
    dialog.onclose = () => {
      dialog.remove();
      document.removeEventListener('keydown', takeBack, { capture: true });
      const { returnValue } = dialog;
      resolve(returnValue === '' ? undefined : shown[Number(returnValue)]);
    };
  });
}

function moveFocus(buttons: readonly HTMLElement[], key: string): void {
  const step = Number(NEXT_KEYS.includes(key)) - Number(PREVIOUS_KEYS.includes(key));
  const focused = buttons.indexOf(document.activeElement as HTMLElement);
  if (step) buttons[focused + step]?.focus();
}

function textElement<K extends keyof HTMLElementTagNameMap>(tag: K, text: string): HTMLElementTagNameMap[K] {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
}
