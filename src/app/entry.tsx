import { AppRegistry } from 'react-native';
import { builtInConfiguration } from '../config/builtInConfiguration';
import { appPlugins } from '../pluginLists';
import { createVettoApp, renderVettoApp } from './createVettoApp';

const App = createVettoApp({
  ...builtInConfiguration,
  plugins: appPlugins,
  appSettings: { runtimeConfigurationUrls: builtInConfiguration.runtimeConfigurationUrls },
});

renderVettoApp({
  App,
  registry: AppRegistry,
  appMountId: globalThis.document ? 'root' : undefined,
});
