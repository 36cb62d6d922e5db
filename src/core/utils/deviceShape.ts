import { Dimensions } from 'react-native';
import { hostPlatform } from '../../host/device/platform';
import { isTV } from './platform';

export interface Size {
  readonly width: number;
  readonly height: number;
}
export type Orientation = 'landscape' | 'portrait';

/** A tablet's short side, in points, on every system that tells phones and tablets apart. */
const TABLET_SHORT_SIDE = 600;

export const orientationOf = ({ width, height }: Size): Orientation =>
  width > height ? 'landscape' : 'portrait';

export function isTablet({ width, height }: Size, orientation: Orientation): boolean {
  return (orientation === 'landscape' ? height : width) >= TABLET_SHORT_SIDE;
}

/** A television is no tablet, whatever its size. */
export const isOfTablet = (size: Size): boolean => !isTV() && isTablet(size, orientationOf(size));

export const isTabletWindow = (): boolean => isOfTablet(Dimensions.get('window'));

/** A page's screen is its window: around that lies somebody else's monitor. */
export const isTabletScreen = (): boolean =>
  isOfTablet(Dimensions.get(hostPlatform.hasOwnScreen ? 'screen' : 'window'));
