import { Alert, Share } from 'react-native';
import type { Dialogs } from '../contract';
import { hostPlatform } from '../device/platform';

export const dialogs: Dialogs = {
  // Android shows one dialog at a time: a new dialog replaces the open one
  alert: (title, message, buttons, onDismiss) =>
    Alert.alert(title, message, buttons && [...buttons], { onDismiss }),
  // Android shares only the message, so the address is added to the message
  share: ({ title, message, url }) =>
    Share.share(
      hostPlatform.os === 'android'
        ? { title, message: [message, url].filter(Boolean).join('\n') }
        : { title, message: message ?? '', url },
    ),
};
