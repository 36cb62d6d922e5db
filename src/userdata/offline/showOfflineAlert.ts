/*
 * Reads the texts from the store when it is called and hands them to the host's dialog. It uses no
 * hooks, so it can run outside a component.
 */
import { appStore } from '../../core/store/appStore';
import { pluginTexts } from '../../core/theme/useConfiguration';
import { getLocalizations } from '../../core/utils/localization';
import { host } from '../../host/host';
import { OFFLINE_EXPERIENCE } from './identifier';
import { manifest } from './manifest';

/** Shows a dialog that says that the connection is missing, with a retry button. */
export function showOfflineAlert(onRetry: () => void): void {
  const plugin = appStore.get('plugins').find(({ identifier }) => identifier === OFFLINE_EXPERIENCE);
  // The plugin may be undefined here. A text that is still missing becomes an empty string below.
  const texts = getLocalizations({ localizations: pluginTexts(plugin, manifest) }) ?? {};
  host.dialogs.alert(texts.offline_alert_title ?? '', texts.offline_alert_message ?? '', [
    { text: texts.offline_cancel_button_label ?? '', style: 'cancel' },
    { text: texts.offline_retry_button_label ?? '', onPress: onRetry },
  ]);
}
