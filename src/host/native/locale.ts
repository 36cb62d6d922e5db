import type { LumenoCommunicationModule } from '../contract';

/** Only Android's toolkit names the device's locale. On other systems the app's host does, some with a hyphen. */
export const readLocale = (
  toolkit: { readonly localeIdentifier?: string | null },
  constants: Partial<LumenoCommunicationModule> = {},
): string => toolkit.localeIdentifier ?? String(constants.locale ?? 'en_US').replace('-', '_');
