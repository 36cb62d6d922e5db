import type { LumenoCommunicationModule } from '../contract';

/**
 * React Native reports the device's locale only on Android. On other systems the app's host reports it, and
 * some hosts write it with a hyphen.
 */
export const readLocale = (
  toolkit: { readonly localeIdentifier?: string | null },
  constants: Partial<LumenoCommunicationModule> = {},
): string => toolkit.localeIdentifier ?? String(constants.locale ?? 'en_US').replace('-', '_');
