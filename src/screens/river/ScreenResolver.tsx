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

/** Screen types that are rendered here, even if a plugin has the same type. */
const FRAMEWORK_SCREENS: Readonly<Record<string, Screen>> = {
  favorites: ({ screenData }) => <Favorites screenData={screenData} />,
  link: ({ screenData }) => <LinkHandler screenData={screenData} />,
  playable: PlayableScreen,
  hooks: HookScreen,
};

/** Renders the screen for a screen type, and gives it its own screen context. */
export const ScreenResolver = VettoPipesScreenContext.withProvider(
  ScreenResolverComponent,
  ({ screenId }) => appStore.get('rivers')[screenId ?? ''],
);

/** Like `ScreenResolver`, for callers that provide the screen context themselves. @public */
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: logs one warning for each screen
  useEffect(() => {
    if (!found) logger.warning({ message: 'Could not resolve screen plugin', data: props });
  }, [found, screenType, screenId]);

  if (!found) return null;
  const { Component, configuration } = found;
  return <Component screenId={screenId} screenData={screenData} configuration={configuration} {...props} />;
}

/** Looks for a plugin with this type, then with this identifier, then for one of the app's components. */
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

/** Screens must not import the player, so it is taken from the app's components. */
function PlayableScreen({ screenData }: ScreenPluginProps) {
  const { components } = usePickFromState('components');
  const HandlePlayable = components.HandlePlayable as ComponentType<object> | undefined;
  return HandlePlayable ? (
    <HandlePlayable {...{ item: screenData, mode: 'FULLSCREEN', isModal: false }} />
  ) : null;
}

/** Puts the screen's record into the context, because feed addresses inside the screen may use its values. */
function useScreenContext(screenId: string | null | undefined): void {
  const { rivers } = usePickFromState('rivers');
  const setScreen = VettoPipesScreenContext.useSetVettoPipesContext();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the screen's id changes
  useEffect(() => setScreen(rivers[screenId ?? ''] as never), [screenId]);
}
