import { type ComponentType, useEffect, useMemo, useState } from 'react';
import type { VideoModalMode } from '../../core/navigation/types';
import { useNavigation } from '../../core/navigation/useNavigation';
import { usePickFromState } from '../../core/store/bindings';
import type { StoreState } from '../../core/store/types';
import type { PipesEntry } from '../../core/types/feed';
import { useDimensions } from '../../core/utils/dimensions';
import { getPlatform } from '../../core/utils/platform';
import { findPluginByIdentifier, findPluginByType } from '../../screens/river/plugins';
import { BufferAnimation } from './BufferAnimation';
import { PlayerController, type PlayerControllerProps, type PlayerPlugin } from './PlayerController';

const YOUTUBE_PLAYER = 'youtube-player-lm';
const CAST_PLUGIN = 'chromecast_lm';

/** An older kind of cast plugin, which plays on the cast device in the controller's place. */
interface LegacyCastPlugin {
  readonly isCasting?: boolean;
  readonly CAST_STATE_CHANGED: string;
  readonly CastHandler: ComponentType<PlayerControllerProps & { readonly plugin: LegacyCastPlugin }>;
  readonly EventEmitter: {
    addListener(name: string, listener: () => void): void;
    removeListener(name: string, listener: () => void): void;
  };
  getCastState(): unknown;
}

interface HandlePlayableProps {
  readonly item: PipesEntry;
  readonly mode: VideoModalMode;
  readonly isModal?: boolean;
  readonly modalWidth?: number;
  readonly modalHeight?: number;
}

/** Plays an entry: chooses the player that serves it and gives it its place. */
export function HandlePlayable({
  item,
  mode,
  isModal = false,
  modalWidth,
  modalHeight,
}: HandlePlayableProps) {
  const { width, height } = useDimensions(getPlatform() === 'android_tv' ? 'window' : 'screen');
  const state = usePickFromState(['plugins', 'rivers', 'contentTypes', 'appData']);
  const Player = useMemo(() => choosePlayer(item, state), [item, state]);
  const plugin = state.plugins.find(({ identifier }) => identifier === CAST_PLUGIN)?.module as
    | LegacyCastPlugin
    | undefined;
  const isCasting = useIsCasting(plugin);
  const { closeVideoModal } = useNavigation();

  useEffect(() => {
    if (!isModal) closeVideoModal();
  }, [isModal, closeVideoModal]);

  const player = {
    item,
    mode,
    isModal,
    Player,
    style: isModal ? { width: modalWidth ?? width, height: modalHeight ?? height } : { width, height },
  };
  if (isCasting === undefined) return isModal ? null : <BufferAnimation />;
  return plugin && isCasting ? (
    <plugin.CastHandler {...player} plugin={plugin} />
  ) : (
    <PlayerController {...player} />
  );
}

/** In newer layouts the screen that the entry opens names its player. */
function choosePlayer(
  item: PipesEntry,
  {
    plugins,
    rivers,
    contentTypes,
    appData,
  }: Pick<StoreState, 'plugins' | 'rivers' | 'contentTypes' | 'appData'>,
): PlayerPlugin | undefined {
  const screenId = contentTypes?.[item.type?.value ?? '']?.screen_id ?? '';
  const type = appData.layoutVersion === 'v2' ? rivers[screenId]?.type : undefined;
  if (type) return findPluginByIdentifier(type, plugins)?.module as PlayerPlugin | undefined;

  if (item.content?.type === 'youtube-id') {
    return findPluginByIdentifier(YOUTUBE_PLAYER, plugins)?.module as PlayerPlugin | undefined;
  }
  const players = plugins.filter(({ identifier }) => identifier !== YOUTUBE_PLAYER);
  return findPluginByType<PlayerPlugin>('playable', players);
}

/** Nothing until the plugin has answered; without the plugin nobody casts. */
function useIsCasting(plugin: LegacyCastPlugin | undefined): boolean | undefined {
  const [isCasting, setCasting] = useState(plugin ? plugin.isCasting : false);

  useEffect(() => {
    if (!plugin) return undefined;
    const update = () => {
      Promise.resolve(plugin.getCastState()).then(
        (state) => setCasting(state === 'Connected'),
        () => setCasting(false),
      );
    };
    update();
    plugin.EventEmitter.addListener(plugin.CAST_STATE_CHANGED, update);
    return () => plugin.EventEmitter.removeListener(plugin.CAST_STATE_CHANGED, update);
  }, [plugin]);

  return isCasting;
}
