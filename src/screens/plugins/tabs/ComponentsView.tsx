/*
 * Wraps the components in a box whose colour and padding come from the tabs' configuration, and
 * reports its height through `onLayout`. Without a `maxHeight`, the box grows with its content.
 */
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useTheme } from '../../../core/theme/ThemeManager';
import { useIsTablet } from '../../../core/utils/dimensions';
import { useConfiguration } from './ConfigurationContext';

interface Props {
  readonly maxHeight?: number;
  readonly onLayout: (event: LayoutChangeEvent) => void;
  readonly children: ReactNode;
}

/** The area with the screen's own components, above the tab bar. */
export function ComponentsView({ maxHeight, onLayout, children }: Props) {
  const configuration = useConfiguration();
  const theme = useTheme();
  const isTablet = useIsTablet();
  // The tablet paddings apply only if the device is a tablet and `tablet_theme` is on. The name
  // chosen here begins each key, as in `tablet_components_container_padding_top`; an unset padding
  // becomes 0 and does not fall back to the other set.
  const box = isTablet && configuration.tablet_theme ? 'tablet_components_container' : 'components_container';
  const style = {
    maxHeight,
    backgroundColor:
      configuration.components_container_background_color ?? (theme.app_background_color as string),
    paddingTop: configuration[`${box}_padding_top`] ?? 0,
    paddingBottom: configuration[`${box}_padding_bottom`] ?? 0,
    paddingLeft: configuration[`${box}_padding_left`] ?? 0,
    paddingRight: configuration[`${box}_padding_right`] ?? 0,
  };
  return (
    <View style={style} onLayout={onLayout}>
      {children}
    </View>
  );
}
