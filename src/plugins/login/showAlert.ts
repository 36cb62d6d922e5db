import { getPlatform } from '../../core/utils/platform';
import { host } from '../../host/host';

export function showAlert(title: string, message: string): void {
  if (getPlatform() === 'web') alertOnce(`${title} \n${message}`);
  else host.dialogs.alert(title, message);
}

let isAnswered = true;

/**
 * Shows the alert, and drops further alerts requested while it is open. The browser blocks the page during an
 * alert, so those requests arrive right after it, before the timer runs.
 */
function alertOnce(text: string): void {
  if (!isAnswered) return;
  isAnswered = false;
  globalThis.alert(text);
  setTimeout(() => {
    isAnswered = true;
  });
}
