import { pascalCase } from 'es-toolkit';
import { type ComponentType, useEffect, useMemo } from 'react';
import { screenWhenDrawn } from '../../core/late/screenWhenDrawn';
import { whenDrawn } from '../../core/late/whenDrawn';
import { findPluginByIdentifier, findPluginByType } from '../../core/plugins/lookup';
import { appStore } from '../../core/store/appStore';
import { usePickFromState } from '../../core/store/bindings';
import type { StoreState } from '../../core/store/types';
import type { PluginRecord } from '../../core/types/plugin';
import { componentsLogger } from '../../core/utils/logger';
import { VettoPipesScreenContext } from '../../feeds/contexts/VettoPipesScreenContext';
import type { ScreenPluginProps } from './types';

const logger = componentsLogger.addSubsystem('ScreenResolver');

type Screen = ComponentType<ScreenPluginProps>;

const Favorites = screenWhenDrawn(async () => (await import('./FavouritesScreen')).Favorites);
const HookRenderer = screenWhenDrawn(
  async () => (await import('../../core/screenHooks/HookRenderer')).HookRenderer,
);
const LinkHandler = whenDrawn(async () => (await import('./LinkHandler')).LinkHandler);

/** Screen types that the framework draws itself, whatever the plugins hold. */
const FRAMEWORK_SCREENS: Readonly<Record<string, Screen>> = {
  favorites: ({ screenData }) => <Favorites screenData={screenData} />,
  link: ({ screenData }) => <LinkHandler screenData={screenData} />,
  playable: PlayableScreen,
  hooks: HookScreen,
};

/** Draws whatever serves a screen type, in a screen context of its own. */
export const ScreenResolver = VettoPipesScreenContext.withProvider(
  ScreenResolverComponent,
  ({ screenId }) => appStore.get('rivers')[screenId ?? ''],
);

/** The same, for callers that bring their own screen context. @public */
export function ScreenResolverComponent(props: ScreenPluginProps) {
  const { screenType = '', screenId, screenData } = props;
  useScreenContext(screenId);

  const isHook = Boolean((screenData as { hookPlugin?: object } | undefined)?.hookPlugin);
  const FrameworkScreen = FRAMEWORK_SCREENS[screenType] ?? (isHook ? HookScreen : undefined);
  return FrameworkScreen ? <FrameworkScreen {...props} /> : <PluginScreen {...props} />;
}

function PluginScreen(props: ScreenPluginProps) {
  const { screenType = '', screenId, screenData } = props;
  const { plugins, components } = usePickFromState(['plugins', 'components']);
  const found = useMemo(() => findScreen(screenType, plugins, components), [screenType, plugins, components]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one warning for each screen
  useEffect(() => {
    if (!found) logger.warning({ message: 'Could not resolve screen plugin', data: props });
  }, [found, screenType, screenId]);

  if (!found) return null;
  const { Component, configuration } = found;
  return <Component screenId={screenId} screenData={screenData} configuration={configuration} {...props} />;
}

/** By plugin type, then by plugin identifier, then among the app's components. */
function findScreen(
  screenType: string,
  plugins: StoreState['plugins'],
  components: StoreState['components'],
): { Component: Screen; configuration: unknown } | undefined {
  const plugin: Partial<PluginRecord> | undefined =
    getOwnPlugin(findPluginByType(screenType, plugins, true)) ?? findPluginByIdentifier(screenType, plugins);
  const module = plugin?.module ?? components[pascalCase(screenType)];
  if (!module) return undefined;
  const Component = (module as { Component?: Screen }).Component ?? (module as Screen);
  return { Component, configuration: plugin?.configuration };
}

const getOwnPlugin = (plugin: Partial<PluginRecord>) => (plugin.module ? plugin : undefined);

function HookScreen({ screenData, focused, parentFocus }: ScreenPluginProps) {
  if (!screenData) return null;
  return <HookRenderer screenData={screenData as never} focused={focused} parentFocus={parentFocus} />;
}

/** The player stands above the screens, so it comes from the app's components. */
function PlayableScreen({ screenData }: ScreenPluginProps) {
  const { components } = usePickFromState('components');
  const HandlePlayable = components.HandlePlayable as ComponentType<object> | undefined;
  return HandlePlayable ? (
    <HandlePlayable {...{ item: screenData, mode: 'FULLSCREEN', isModal: false }} />
  ) : null;
}

/** Feeds inside the screen may take values from its record. */
function useScreenContext(screenId: string | null | undefined): void {
  const { rivers } = usePickFromState('rivers');
  const setScreen = VettoPipesScreenContext.useSetVettoPipesContext();
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the screen's id
  useEffect(() => setScreen(rivers[screenId ?? ''] as never), [screenId]);
}
