/*
 * Browsers get no AirPlay button here, so callers must render without it.
 */
import type { AirPlayView as View } from './AirPlayView.types';

export const AirPlayView: View = undefined;
