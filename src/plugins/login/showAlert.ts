import { getPlatform } from '../../core/utils/platform';
import { host } from '../../host/host';

export function showAlert(title: string, message: string): void {
  if (getPlatform() === 'web') alertOnce(`${title} \n${message}`);
  else host.dialogs.alert(title, message);
}

let isAnswered = true;

/** The browser's alert holds the page up: what was asked for meanwhile comes before the timer. */
function alertOnce(text: string): void {
  if (!isAnswered) return;
  isAnswered = false;
  globalThis.alert(text);
  setTimeout(() => {
    isAnswered = true;
  });
}
