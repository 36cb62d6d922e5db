import { PlayerView } from '../../host/views/PlayerView';
import type { PlayerPluginProps } from '../core/types';
import { LumenoPlayer } from './LumenoPlayer';
import { manifestJson } from './manifest/manifest';
import { IDENTIFIER } from './manifest/manifestConfig';

/** The default player, with the host's player view. */
export const LumenoPlayerPlugin = (props: PlayerPluginProps) => (
  <LumenoPlayer
    {...props}
    PlayerComponent={PlayerView}
    playerPluginManifest={manifestJson}
    playerPluginIdentifier={IDENTIFIER}
  />
);
