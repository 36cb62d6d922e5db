import { type ComponentType, useEffect, useState } from 'react';
import { useActions } from '../../cells/engine/useActions';
import type { Manifest } from '../../core/manifest/types';
import { isWeb } from '../../core/utils/platform';
import type { PlayerViewProps } from '../../host/views/PlayerView.types';
import type { PlayerPluginProps } from '../core/types';
import { AndroidPlayer } from './AndroidPlayer';
import type { CastActionContext } from './PlayerSession';
import { useConfiguration } from './useConfiguration';
import { useOrientationEffect } from './useOrientationEffect';
import { useValidatePlayerConfig } from './useValidatePlayerConfig';

const MISSING_VIEW =
  'LumenoPlayer is missing required prop PlayerView. Did you forget to pass Native player module to the LMPLayer?';

export interface LumenoPlayerProps extends PlayerPluginProps {
  readonly PlayerComponent: ComponentType<PlayerViewProps>;
  readonly playerPluginManifest: Manifest;
  readonly playerPluginIdentifier: string;
}

/** The default player: reads its settings for the entry and renders the host's player with the controls. */
export function LumenoPlayer(props: LumenoPlayerProps) {
  const { entry, playerPluginIdentifier, playerPluginManifest, PlayerComponent } = props;
  const { isTabletPortrait, toggleFullscreen, isModal = false, mode = 'MAXIMIZED' } = props;
  const configuration = useConfiguration({
    entry,
    isModal,
    pluginIdentifier: playerPluginIdentifier,
    pluginManifest: playerPluginManifest,
  });
  const [isLocked, setLocked] = useState(false);
  const castAction = useActions('lumeno-chromecast-action') as CastActionContext | undefined;

  useEffect(() => {
    if (!PlayerComponent && !isWeb()) throw new Error(MISSING_VIEW);
  }, [PlayerComponent]);
  useValidatePlayerConfig(configuration);
  useOrientationEffect({
    isTabletPortrait,
    docked: mode === 'MINIMIZED',
    // a locked film stays full screen: below a smaller film, a child could open another one
    toggleFullscreen: ({ fullscreen }) => toggleFullscreen?.({ fullscreen: fullscreen || isLocked }),
    // without this effect, turning the phone upright would also make a locked film smaller
    disable: (!!configuration.disable_fullscreen && !isLocked) || !isModal,
    skipInitialOrientationEffects: mode === 'FULLSCREEN',
  });

  return (
    <AndroidPlayer
      {...props}
      pluginConfiguration={configuration}
      castAction={castAction}
      onLockChange={setLocked}
    />
  );
}
