import { Alert, Share } from 'react-native';
import type { Dialogs } from '../contract';
import { hostPlatform } from '../device/platform';

export const dialogs: Dialogs = {
  // Android shows one dialog at a time: the next takes its place
  alert: (title, message, buttons, onDismiss) =>
    Alert.alert(title, message, buttons && [...buttons], { onDismiss }),
  // Android shares the message alone
  share: ({ title, message, url }) =>
    Share.share(
      hostPlatform.os === 'android'
        ? { title, message: [message, url].filter(Boolean).join('\n') }
        : { title, message: message ?? '', url },
    ),
};
