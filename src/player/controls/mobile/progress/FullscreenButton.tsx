/*
 * Wraps `Button` so that one icon name sets both the picture and the direction of the switch.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { playerManager } from '../../../core/playerManager';
import { Button } from '../buttons/Button';
import type { ControlProps } from '../types';

interface FullscreenButtonProps extends Omit<ControlProps, 'visible'> {
  readonly icon: 'maximize' | 'minimize';
  readonly style?: StyleProp<ViewStyle>;
}

/** Enters full screen or leaves it. */
export const FullscreenButton = ({ icon, value, keepAlive, style }: FullscreenButtonProps) => (
  <Button
    icon={icon}
    size="medium"
    value={value}
    style={style}
    onPress={() => {
      keepAlive();
      // Sends the wanted state, not a flip: 'maximize' gives `fullscreen: true` and 'minimize'
      // gives false, so a repeated press asks for the same thing.
      playerManager.invokeHandler('toggleFullscreen', { fullscreen: icon === 'maximize' });
    }}
  />
);
