/*
 * Turns the built-in configuration and the plugins into a filled store and a root component, and
 * registers such a component with the toolkit. createVettoApp chooses between the phone's and the
 * tablet's values, configures the plugins, creates the store and dispatches the data before it
 * returns, so the data is dispatched before the first render. Drawing is a separate step in
 * renderVettoApp, so an app can be created without being shown.
 */
import type { ComponentType } from 'react';
import { type AppRegistry, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { configurePlugin } from '../core/plugins/registry';
import { merge } from '../core/store/appData';
import { loadAppContextData, unwrapModule } from '../core/store/context';
import type { AppSettings } from '../core/store/types';
import type { BuiltInConfiguration, CellStyles } from '../core/types/configuration';
import type { PluginRecord } from '../core/types/plugin';
import { isTabletScreen } from '../core/utils/deviceShape';
import { coreLogger } from '../core/utils/logger';
import { Label } from '../host/views/Label';
import { mergeWithCorePlugins } from '../pluginLists';
import { createVettoStore, type StoreOptions } from './createVettoStore';

const APPLICATION = 'LumenoApp';

export interface AppCreationOptions
  extends Partial<Omit<BuiltInConfiguration, 'tabletCellStyles'>>,
    StoreOptions {
  readonly components?: Readonly<Record<string, unknown>>;
  readonly tabletCellStyles?: CellStyles | null;
  readonly plugins?: readonly PluginRecord[];
  readonly appSettings?: AppSettings;
  // biome-ignore lint/suspicious/noExplicitAny: the component may take any props
  readonly VettoApp?: ComponentType<any>;
}

/** Creates the store from the configuration and the plugins, and returns the app's root component. */
export function createVettoApp({
  components = {},
  cellStyles = {},
  tabletCellStyles = null,
  plugins = [],
  pipesEndpoints = {},
  pluginConfigurations = [],
  remoteConfigurations = {},
  layout = {},
  tabletLayout = {},
  appSettings = {},
  VettoApp = EmptyVettoApp,
  ...storeOptions
}: AppCreationOptions) {
  // The tablet's styles and layout are used together or not at all. If tabletCellStyles is left
  // out, it becomes null, and even a tablet gets layout and cellStyles, whatever tabletLayout
  // holds.
  const asTablet = tabletCellStyles !== null && isTabletScreen();
  const servingLayout = asTablet ? tabletLayout : layout;

  const servingCellStyles = asTablet ? tabletCellStyles : cellStyles;
  // The merge comes first, so pluginConfigurations reach the core plugins as well as those passed
  // in.
  const configured = mergeWithCorePlugins(plugins).map((plugin) =>
    configurePlugin(plugin, pluginConfigurations),
  );

  // This also hands the store to appStore, so a second call of createVettoApp makes appStore refer
  // to the newer store.
  const store = createVettoStore(storeOptions);
  const { dispatch } = store;

  dispatch(merge({ layoutVersion: layout.api_version ?? 'v1' }));
  coreLogger.info({ message: 'Initializing Lumeno App', jsOnly: true });
  // the plugins must come before the rivers, which look up their plugins
  loadAppContextData(dispatch, {
    styles: {},
    components: mergeUiComponentPlugins(components, plugins),
    cellStyles: servingCellStyles,
    plugins: configured,
    rivers: servingLayout,
    contentTypes: servingLayout.content_types,
    pipesEndpoints,
    localizations: remoteConfigurations.localizations ?? {},
    pluginConfigurations,
    remoteConfigurations,
    appSettings,
  });
  return function VettoAppRoot(props: object) {
    return (
      <Provider store={store}>
        <VettoApp {...props} />
      </Provider>
    );
  };
}

export function renderVettoApp({
  App,
  registry,
  appMountId,
}: {
  App?: ComponentType;
  registry?: Pick<typeof AppRegistry, 'registerComponent' | 'runApplication'>;
  /** In a browser, the id of the page element in which the app is rendered. */
  appMountId?: string;
}): void {
  // Both checks come before the registration, so a missing argument leaves nothing registered.
  if (!App) throw new Error('No App Component provided, nothing to render');
  if (!registry) throw new Error("No renderer provided: pass the toolkit's app registry in");

  // Registering only makes the app known under its name; a native host then starts it by that
  // name. In a browser it has to be run explicitly, which happens only if a mount id is given.
  registry.registerComponent(APPLICATION, () => App);
  if (appMountId) registry.runApplication(APPLICATION, { rootTag: document.getElementById(appMountId) });
}

/** Adds the module of each UI component plugin to the components, under the plugin's name. */
function mergeUiComponentPlugins(
  components: Readonly<Record<string, unknown>>,
  plugins: readonly PluginRecord[],
): Readonly<Record<string, unknown>> {
  // The module is unwrapped before it is stored, so a component given as a default export is
  // registered itself. If two plugins share a name, the later one wins.
  const fromPlugins = plugins
    .filter(({ type }) => type === 'ui_component')
    .map(unwrapModule)
    .map(({ name, module }) => [name, module]);
  // The plugins are spread last, so a UI component plugin named River replaces the app's own
  // River.
  return { ...components, ...Object.fromEntries(fromPlugins) };
}

/**
 * Drawn if no VettoApp is passed in. It reads nothing from the store.
 */
function EmptyVettoApp() {
  return (
    <View style={styles.empty}>
      <Label style={styles.welcome}>Welcome to the Lumeno App</Label>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  welcome: { fontSize: 24 },
});
