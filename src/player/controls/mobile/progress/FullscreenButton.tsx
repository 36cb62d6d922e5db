import type { StyleProp, ViewStyle } from 'react-native';
import { playerManager } from '../../../core/playerManager';
import { Button } from '../buttons/Button';
import type { ControlProps } from '../types';

interface FullscreenButtonProps extends ControlProps {
  readonly icon: 'maximize' | 'minimize';
  readonly style?: StyleProp<ViewStyle>;
}

/** Enters full screen or leaves it. */
export const FullscreenButton = ({ icon, value, visible, keepAlive, style }: FullscreenButtonProps) => (
  <Button
    icon={icon}
    size="medium"
    value={value}
    style={style}
    onPress={() => {
      if (visible) playerManager.invokeHandler('toggleFullscreen', { fullscreen: icon === 'maximize' });
      else keepAlive();
    }}
  />
);
