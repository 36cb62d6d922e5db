import type { ComponentType } from 'react';
import type { PlayerConfiguration } from '../core/types';
import { type PlayNextOverlayProps, useOverlayPlugin } from '../core/usePlayNext';

type PlayNextOverlayBridgeProps = Omit<PlayNextOverlayProps, 'closeButtonAsset' | 'minimizeButtonAsset'> & {
  readonly pluginConfiguration: PlayerConfiguration;
};

/** Renders the overlay plugin's offer of the next item, with the button pictures of the player. */
export function PlayNextOverlay({ pluginConfiguration, ...props }: PlayNextOverlayBridgeProps) {
  const plugin = useOverlayPlugin();
  const Overlay = plugin?.PlayNextOverlay ?? (plugin as ComponentType<PlayNextOverlayProps> | undefined);
  if (!Overlay) return null;
  return (
    <Overlay
      {...props}
      closeButtonAsset={pluginConfiguration.close}
      minimizeButtonAsset={pluginConfiguration.down}
    />
  );
}
