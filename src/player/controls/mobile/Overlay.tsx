/*
 * Lays a gradient over the picture that fades in and out with the controls and lets touches
 * through. The colour setting gives only the colour itself, while position and opacity come from
 * the stops in `SHADE`. On iOS, a player that is not inline also asks the system to hide the home
 * indicator together with the controls.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { LUMENO_EVENTS, sendLumenoEvent } from '../../../core/bridge/lumenoManager';
import { AnimatedInOut } from '../../../core/layout/AnimatedInOut';
import { getPlatform } from '../../../core/utils/platform';
import { Gradient } from '../Gradient';
import { SHADE } from '../shade';
import { overlayFadeIn } from './animations';
import type { ReadValue } from './types';

interface OverlayProps {
  readonly visible: boolean;
  readonly inline: boolean;
  readonly value: ReadValue;
}

/** Darkens the picture behind the controls. */
export function Overlay({ visible, inline, value }: OverlayProps) {
  const color = opaque(value('overlay_color'));

  useEffect(() => {
    if (getPlatform() !== 'ios' || inline) return;
    sendLumenoEvent(LUMENO_EVENTS.SET_PREFERS_HOME_INDICATOR_AUTO_HIDDEN, { autoHidden: !visible });
  }, [visible, inline]);

  return (
    <AnimatedInOut
      visible={visible}
      animationConfig={overlayFadeIn}
      style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }, inline && styles.aboveSlider]}
    >
      <Gradient stops={SHADE.map((stop) => ({ ...stop, color }))} />
    </AnimatedInOut>
  );
}

/** Removes the alpha value from an rgba() colour. Returns black for any other value. */
function opaque(colour: unknown): string {
  // `rgba(10,20,30,0.5)` gives `rgb(10,20,30)`: `slice(1)` drops the whole match and keeps the
  // three groups. A colour such as `#0a141e` does not match.
  const channels = typeof colour === 'string' ? colour.match(/^rgba\(([^,]+),([^,]+),([^,]+),/) : null;
  return channels ? `rgb(${channels.slice(1).join(',')})` : 'rgb(0,0,0)';
}

/**
 * Comes after `absoluteFill` in the style list and so replaces its `bottom: 0`.
 */
const styles = StyleSheet.create({ aboveSlider: { bottom: 10 } });
