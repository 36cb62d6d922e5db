import type { BuiltInConfiguration } from '../core/types/configuration';
import { inEveryLanguage } from './languages';
import { layoutHeads } from './layoutHeads';
import { colours } from './look';

/** The theme's part that shows while the app is loading. */
export const loadingLook = {
  app_background_color: colours.paper,
  loading_spinner_color: colours.blue,
  loading_spinner_size: 'large',
};

/** All of the configuration that the app needs until the published one arrives or, in its place, the built-in one. */
export const firstConfiguration = {
  layout: layoutHeads.phone,
  remoteConfigurations: { localizations: inEveryLanguage({}) },
  pluginConfigurations: [{ plugin: { identifier: 'default_theme' }, configuration_json: loadingLook }],
} satisfies Partial<BuiltInConfiguration>;
