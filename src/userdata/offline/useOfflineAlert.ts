import { useCallback } from 'react';
import { host } from '../../host/host';
import { useOfflineExperienceConfiguration } from './useOfflineExperienceConfiguration';

/** Gives the function that tells of the missing connection and offers another try. */
export function useOfflineAlert(): (onRetry: () => void) => void {
  const { localizations: texts } = useOfflineExperienceConfiguration();

  return useCallback(
    (onRetry) =>
      host.dialogs.alert(texts.offline_alert_title ?? '', texts.offline_alert_message ?? '', [
        { text: texts.offline_cancel_button_label ?? '', style: 'cancel' },
        { text: texts.offline_retry_button_label ?? '', onPress: onRetry },
      ]),
    [texts],
  );
}
