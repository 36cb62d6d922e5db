/*
 * Builds a root component from two parts: Root, a fixed tree that leads from the theme down to the
 * current route, and a chain of wrappers folded around it. Props flow inwards through the chain,
 * and the store connector adds parts of the state to them, from which Root takes the container and
 * the plugins. What an app leaves out of its options is replaced by defaults that keep the tree
 * and the chain in the same shape.
 */
import { pick } from 'es-toolkit';
import { type ComponentType, Fragment, memo, type ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { withAnalyticsProvider } from '../core/analytics/AnalyticsContext';
import type { LumenoManager } from '../core/bridge/lumenoManager';
import { whenDrawn } from '../core/late/whenDrawn';
import { TelevisionCanvas } from '../core/layout/TelevisionCanvas';
import { withNavigationProvider } from '../core/navigation/NavigationProvider';
import { withNetworkStatusProvider } from '../core/network/NetworkStatus';
import { ApplyScreenHooks } from '../core/screenHooks/ApplyScreenHooks';
import { connectToStore } from '../core/store/bindings';
import { ThemeManager } from '../core/theme/ThemeManager';
import type { RiverRecord, StylesDocument } from '../core/types/configuration';
import type { PipesEntry } from '../core/types/feed';
import type { PluginRecord } from '../core/types/plugin';
import { isTV } from '../core/utils/platform';
import { VettoPipesEntryContext } from '../feeds/contexts/VettoPipesEntryContext';
import { withURLSchemeContextProvider } from '../menus/deeplinks/URLSchemeContext';
import { URLSchemeListener } from '../menus/deeplinks/URLSchemeListener';
import { ModalProvider } from '../menus/modal/ModalProvider';
import { prefetchScreen } from '../screens/river/feed/prefetch';
import { withActionsProvider } from './ActionsProvider';
import type { AppContainer } from './AppContainer';
import { withAppManager } from './appState';
import { ErrorBoundary } from './layout/ErrorBoundary';
import { Loader } from './layout/Loader';
import { CurrentRouteManager } from './layout/RouteManager';
import { appLifeCycleManager } from './start/appLifeCycleManager';
import type { AppLoader } from './start/startApp';

// biome-ignore lint/suspicious/noExplicitAny: wrappers pass on any props
type Wrapper = (component: ComponentType<any>) => ComponentType<any>;
type Wrapping = ComponentType<{ children?: ReactNode }>;

export interface LumenoAppOptions {
  readonly Layout: Wrapping;
  readonly LumenoManager: LumenoManager;
  readonly OfflineHandler?: Wrapping;
  /**
   * In contrast to ContextProviders, this wrapper is the innermost one, directly around Root, so
   * it can read the contexts of all the others.
   */
  readonly InteractionManager?: Wrapper;
  /** Wrap the app in the shared contexts. The first wrapper is the outermost. */
  readonly ContextProviders?: readonly Wrapper[];
  /**
   * Goes to appLifeCycleManager together with LumenoManager. The default resolves to undefined.
   */
  readonly appLoader?: AppLoader;
  readonly SplashLoader?: Wrapping;
}

/**
 * Decided once, when the module is evaluated. Elsewhere than on a television, Fragment adds no
 * view, so Root needs no second version of its tree.
 */
const Keys = isTV()
  ? whenDrawn(async () => (await import('../core/focus/RemoteControl')).RemoteControl)
  : Fragment;

/**
 * The components and the plugins come from the store connector, so an AppContainer must be in the
 * store's components before the first render; without it, React would have no valid type to
 * render.
 */
interface RootProps {
  readonly components: { readonly AppContainer: typeof AppContainer };
  readonly plugins: readonly PluginRecord[];
  readonly styles?: StylesDocument;
}

/**
 * Only these parts of the state are handed down as props. Others, such as vettoPipes or
 * screenStates, have to be read where they are needed.
 */
const storeConnector = connectToStore((state) =>
  pick(state, [
    'components',
    'rivers',
    'appSettings',
    'plugins',
    'pluginConfigurations',
    'remoteConfigurations',
    'localizations',
  ]),
);

/** Creates the app's root component, with the app-wide contexts around it. */
export function createLumenoApp({
  Layout,
  LumenoManager,
  OfflineHandler = Bare,
  InteractionManager = unchanged,
  ContextProviders = [],
  appLoader = async () => undefined,
  SplashLoader = Loader,
}: LumenoAppOptions): ComponentType {
  // The nesting matters. ThemeManager encloses AppContainer, which reads the theme. ErrorBoundary
  // lies inside both, so its error screen still has the theme and the background. ModalProvider
  // stands beside SplashLoader, so it is mounted even while the loader holds back the layout.
  const Root = memo(function Root({ components: { AppContainer }, plugins, styles }: RootProps) {
    return (
      <ThemeManager plugins={plugins}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <AppContainer styles={styles}>
            <TelevisionCanvas>
              <Keys>
                <ErrorBoundary>
                  <URLSchemeListener>
                    <SplashLoader>
                      <OfflineHandler>
                        <ApplyScreenHooks>
                          <Layout>
                            <CurrentRouteManager />
                          </Layout>
                        </ApplyScreenHooks>
                      </OfflineHandler>
                    </SplashLoader>
                    <ModalProvider />
                  </URLSchemeListener>
                </ErrorBoundary>
              </Keys>
            </TelevisionCanvas>
          </AppContainer>
        </SafeAreaProvider>
      </ThemeManager>
    );
  });

  // the first wrapper is the outermost, so a wrapper can read the contexts of the wrappers before it
  const wrappers: readonly Wrapper[] = [
    ...ContextProviders,
    withAnalyticsProvider,
    withAppManager,
    VettoPipesEntryContext.withProvider,
    withURLSchemeContextProvider,
    withNetworkStatusProvider,
    withNavigationProvider({ prepareScreen }),
    withActionsProvider,
    // the wrappers above don't need the configuration, so a new configuration does not render them again
    storeConnector,
    appLifeCycleManager(appLoader, LumenoManager),
    InteractionManager,
  ];
  // Folds from the end: wrappers [a, b, c] give a(b(c(Root))). This happens once per call of
  // createLumenoApp and not during a render, so the component types stay the same and React keeps
  // the state below them.
  return wrappers.reduceRight((component, wrap) => wrap(component), Root as unknown as ComponentType);
}

/** Loads a screen's feeds before it opens. An item without a type comes from a menu, and is no entry. */
const prepareScreen = (target: Partial<RiverRecord>, item: Partial<PipesEntry>) =>
  prefetchScreen(target as RiverRecord, { entry: item.type?.value ? (item as PipesEntry) : undefined });

/**
 * Takes the place of a missing OfflineHandler, as the function below does for a missing
 * InteractionManager.
 */
const Bare: Wrapping = ({ children }) => children;
const unchanged: Wrapper = (component) => component;
