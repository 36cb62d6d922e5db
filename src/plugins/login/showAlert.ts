import { getPlatform } from '../../core/utils/platform';
import { host } from '../../host/host';

export function showAlert(title: string, message: string): void {
  if (getPlatform() === 'web') globalThis.alert(`${title} \n${message}`);
  else host.dialogs.alert(title, message);
}
