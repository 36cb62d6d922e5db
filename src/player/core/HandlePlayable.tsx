/*
 * Picks the player component for an entry and hands it, with a size, to `PlayerController`, or to
 * the cast plugin's own handler while a cast device is connected. The choice runs from the route
 * or the entry to a screen, from the screen's type to a plugin identifier, and from there to the
 * plugin's module. When no identifier results, the first suitable plugin of type 'playable' is
 * used. Nothing is played until the cast state is known, if a cast plugin is installed.
 */
import { useEffect, useMemo } from 'react';
import { getPathAttributes, hasPlayerPlugin } from '../../core/navigation/routes';
import { findItemRiver } from '../../core/navigation/screenTypes';
import type { VideoModalMode } from '../../core/navigation/types';
import { useNavigation } from '../../core/navigation/useNavigation';
import {
  configuredModule,
  findPluginByIdentifier,
  findPluginByType,
  getPlugin,
} from '../../core/plugins/lookup';
import { usePickFromState } from '../../core/store/bindings';
import type { StoreState } from '../../core/store/types';
import type { RiverRecord } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { useDimensions } from '../../core/utils/dimensions';
import { getOwn } from '../../core/utils/objects';
import { getPlatform } from '../../core/utils/platform';
import { BufferAnimation } from './BufferAnimation';
import { CONNECTED, LEGACY_CAST_PLUGIN, type LegacyCastPluginModule, useCastState } from './legacyCastPlugin';
import { PlayerController, type PlayerPlugin } from './PlayerController';
import { useFilmRoute } from './useFilmScreen';

const YOUTUBE_PLAYER = 'youtube-player-lm';

interface HandlePlayableProps {
  readonly item: PipesEntry;
  readonly mode: VideoModalMode;
  readonly isModal?: boolean;
  readonly modalWidth?: number;
  readonly modalHeight?: number;
}

/** Plays an entry: chooses the player plugin and sets the player's size. */
export function HandlePlayable({
  item,
  mode,
  isModal = false,
  modalWidth,
  modalHeight,
}: HandlePlayableProps) {
  const { width, height } = useDimensions(getPlatform() === 'android_tv' ? 'window' : 'screen');
  const state = usePickFromState(['plugins', 'rivers', 'appData', 'contentTypes']);
  const route = useFilmRoute(isModal);
  // React mounts a component anew when its identity changes, so the choice is kept while the
  // entry, route and picked state stay the same.
  const Player = useMemo(() => choosePlayer(item, route, state), [item, route, state]);
  const plugin = getPlugin(LEGACY_CAST_PLUGIN, state.plugins)?.module as LegacyCastPluginModule | undefined;
  const castState = useCastState(plugin);
  const { closeVideoModal } = useNavigation();

  // A film on its own screen closes the video modal, so that the two do not stay open together.
  useEffect(() => {
    if (!isModal) closeVideoModal();
  }, [isModal, closeVideoModal]);

  // Both branches below get the same props, so a cast handler knows the chosen player too. A modal
  // may set just one side: with `modalHeight` 180 and no `modalWidth`, the width is still that of
  // the display.
  const player = {
    item,
    mode,
    isModal,
    Player,
    style: isModal ? { width: modalWidth ?? width, height: modalHeight ?? height } : { width, height },
  };
  // The cast state is not known yet. Mounting the local player now could start a film that belongs
  // on the cast device.
  if (plugin && castState === undefined) return isModal ? null : <BufferAnimation />;
  return plugin && castState === CONNECTED ? (
    <plugin.CastHandler {...player} plugin={plugin} />
  ) : (
    <PlayerController {...player} />
  );
}

type State = Pick<StoreState, 'plugins' | 'rivers' | 'appData' | 'contentTypes'>;

/** In "v2" layouts, the type of the film's screen is the identifier of the player plugin. */
function choosePlayer(item: PipesEntry, route: string | undefined, state: State): PlayerPlugin | undefined {
  const { plugins, appData } = state;
  const type = appData.layoutVersion === 'v2' ? findFilmScreen(item, route, state)?.type : undefined;
  // An empty type counts as none. A type from a "v2" screen wins over the YouTube check, which
  // looks at the entry's content type alone.
  const identifier = type || (item.content?.type === 'youtube-id' ? YOUTUBE_PLAYER : undefined);
  if (identifier) {
    // There is no fallback here: if no plugin has this identifier, the result is undefined and
    // `PlayerController` reports an error.
    const plugin = findPluginByIdentifier(identifier, plugins);
    return plugin && configuredModule<PlayerPlugin>(plugin);
  }
  // The YouTube player is left out, because an entry that gets this far is not a YouTube video.
  const players = plugins.filter(({ identifier }) => identifier !== YOUTUBE_PLAYER);
  return findPluginByType<PlayerPlugin>('playable', players);
}

/**
 * The screen that the route names. A film that a plugin shows within another screen has no route: then the film itself
 * names its screen, unless that screen only shows the film's details.
 */
function findFilmScreen(
  item: PipesEntry,
  route: string | undefined,
  { rivers, contentTypes }: State,
): RiverRecord | undefined {
  // The last part of the path decides. An id that is not among the rivers gives undefined, and the
  // entry's own type is not consulted.
  if (route) return getOwn(rivers, getPathAttributes({ pathname: route }).at(-1)?.screenId);
  const named = findItemRiver(item, { rivers, contentTypes: contentTypes ?? undefined });
  return named && hasPlayerPlugin(named) ? named : undefined;
}
