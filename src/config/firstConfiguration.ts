import type { BuiltInConfiguration } from '../core/types/configuration';
import { inEveryLanguage } from './languages';
import { layoutHeads } from './layoutHeads';
import { colours } from './look';

/** The colours and the spinner to show while the app is loading. */
export const loadingLook = {
  app_background_color: colours.paper,
  loading_spinner_color: colours.blue,
  loading_spinner_size: 'large',
};

/** The part of the configuration that the app needs before the published or the built-in one has loaded. */
export const firstConfiguration = {
  layout: layoutHeads.phone,
  remoteConfigurations: { localizations: inEveryLanguage({}) },
  pluginConfigurations: [{ plugin: { identifier: 'default_theme' }, configuration_json: loadingLook }],
} satisfies Partial<BuiltInConfiguration>;
