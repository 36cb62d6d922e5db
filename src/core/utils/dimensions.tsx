import { type ComponentType, createContext, type ReactNode, useMemo } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hostPlatform } from '../../host/device/platform';
import { isOfTablet, isTabletWindow, type Orientation, orientationOf, type Size } from './deviceShape';
import { isTV } from './platform';

/** Layouts on televisions always use this size, whatever the size of the window. */
export const TELEVISION_CANVAS = { width: 1920, height: 1080 } as const;

/** The current size of the device's screen or of the app's window. */
export function useDimensions(kind: 'screen' | 'window', options?: { deviceInfo?: false }): Size;
export function useDimensions(
  kind: 'screen' | 'window',
  options: { deviceInfo: true },
): Size & { readonly deviceInfo: { readonly isTablet: boolean } };
export function useDimensions(kind: 'screen' | 'window', { deviceInfo = false } = {}) {
  const window = useWindowDimensions();
  const { width, height } = isTV()
    ? TELEVISION_CANVAS
    : kind === 'screen' && hostPlatform.hasOwnScreen
      ? Dimensions.get('screen')
      : window;
  return {
    width,
    height,
    ...(deviceInfo && { deviceInfo: { isTablet: isOfTablet(window) } }),
  };
}

/** The height that a screen leaves free at its top if it handles the status bar itself. */
export const useStatusBarHeight = (): number => useSafeAreaInsets().top;

export const useOrientation = (): Orientation => orientationOf(useWindowDimensions());

export const useIsTablet = (): boolean => isOfTablet(useWindowDimensions());

/**
 * Whether the component has first been rendered on a tablet. The answer stays, even if the window of a browser gets
 * another size.
 */
export const useMemoizedIsTablet = (): boolean => useMemo(isTabletWindow, []);

export const DimensionsContext = createContext<Size>(Dimensions.get('window'));

export function DimensionsProvider({ children }: { children: ReactNode }) {
  return <DimensionsContext value={useWindowDimensions()}>{children}</DimensionsContext>;
}

/** @public */
export function withDimensionsProvider<P extends object>(Component: ComponentType<P>): ComponentType<P> {
  return (props) => (
    <DimensionsProvider>
      <Component {...props} />
    </DimensionsProvider>
  );
}
