import { AppRegistry } from 'react-native';
import { builtInConfiguration } from '../config/builtInConfiguration';
import { appPlugins } from '../pluginLists';
import { components } from './components';
import { createVettoApp, renderVettoApp } from './createVettoApp';
import { VettoApp } from './VettoApp';

const App = createVettoApp({
  ...builtInConfiguration,
  components,
  VettoApp,
  plugins: appPlugins,
  appSettings: { runtimeConfigurationUrls: builtInConfiguration.runtimeConfigurationUrls },
});

renderVettoApp({
  App,
  registry: AppRegistry,
  appMountId: globalThis.document ? 'root' : undefined,
});
