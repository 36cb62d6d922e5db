import type { AirPlayView as View } from './airPlayView.types';

export const AirPlayView: View = undefined;
