import { CAST_STATE, type CastState } from '../../host/castKit.types';
import { svgImage } from '../../host/views/svgImage';

const SCREEN = 'M21 3H3C1.9 3 1 3.9 1 5v3h2V5h18v14h-7v2h7c1.1 0 2-.9 2-2V5c0-1.1-.9-2-2-2z';
/** From the smallest to the largest. */
const WAVES = [
  'M1 18v3h3c0-1.66-1.34-3-3-3z',
  'M1 14v2c2.76 0 5 2.24 5 5h2c0-3.87-3.13-7-7-7z',
  'M1 10v2c4.97 0 9 4.03 9 9h2c0-6.08-4.93-11-11-11z',
];
const PANEL = 'M19 7H5v1.63c3.96 1.28 7.09 4.41 8.37 8.37H19V7z';

/** The cast icon: a screen with waves. While a device is connected, the screen is filled. */
export function castGlyph(state: CastState, color: string, frame: number): string {
  const path = (d: string, opacity = 1) => `<path d="${d}" fill="${color}" fill-opacity="${opacity}"/>`;
  const isConnecting = state === CAST_STATE.CONNECTING;
  const waves = WAVES.map((wave, index) => path(wave, isConnecting && index !== frame ? 0.3 : 1));
  const panel = state === CAST_STATE.CONNECTED ? path(PANEL) : '';
  return svgImage(
    '0 0 24 24',
    `<g stroke="none" fill-rule="evenodd">${path(SCREEN)}${waves.join('')}${panel}</g>`,
  );
}
