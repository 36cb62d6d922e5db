import { Dimensions } from 'react-native';
import { hostPlatform } from '../../host/device/platform';
import { isTV } from './platform';

export interface Size {
  readonly width: number;
  readonly height: number;
}
export type Orientation = 'landscape' | 'portrait';

/** The minimum length of a tablet's short side, in points. A smaller device is a phone. */
const TABLET_SHORT_SIDE = 600;

export const orientationOf = ({ width, height }: Size): Orientation =>
  width > height ? 'landscape' : 'portrait';

export function isTablet({ width, height }: Size, orientation: Orientation): boolean {
  return (orientation === 'landscape' ? height : width) >= TABLET_SHORT_SIDE;
}

/** Always false on televisions, whatever their size. */
export const isOfTablet = (size: Size): boolean => !isTV() && isTablet(size, orientationOf(size));

export const isTabletWindow = (): boolean => isOfTablet(Dimensions.get('window'));

/** In a browser the size of the window decides, because the app does not fill the whole screen. */
export const isTabletScreen = (): boolean =>
  isOfTablet(Dimensions.get(hostPlatform.hasOwnScreen ? 'screen' : 'window'));
