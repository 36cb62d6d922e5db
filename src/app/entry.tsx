/*
 * Starts the app as a side effect of being imported: it creates the store and the root component,
 * then registers the latter.
 */
import { AppRegistry } from 'react-native';
import { firstConfiguration } from '../config/firstConfiguration';
import { runtimeConfigurationUrls, televisionConfigurationUrls } from '../config/runtimeConfigurationUrls';
import { isTV } from '../core/utils/platform';
import { appPlugins } from '../pluginLists';
import { components } from './components';
import { createVettoApp, renderVettoApp } from './createVettoApp';
import { VettoApp } from './VettoApp';

/**
 * The keys after the spread win over those of the same name in firstConfiguration.
 */
const App = createVettoApp({
  ...firstConfiguration,
  components,
  VettoApp,
  plugins: appPlugins,
  appSettings: { runtimeConfigurationUrls: isTV() ? televisionConfigurationUrls : runtimeConfigurationUrls },
});

// Without a document there is no mount id, so the app is only registered.
renderVettoApp({
  App,
  registry: AppRegistry,
  appMountId: globalThis.document ? 'root' : undefined,
});
