/*
 * Draws the sheet's close button from the configuration and calls dismiss when it is pressed.
 */
import { View } from 'react-native';
import { PressArea } from '../../core/focus/PressArea';
import { Picture } from '../../host/views/Picture';
import { svgImage } from '../../host/views/svgImage';
import { getCloseButtonProps } from './elementProps';
import type { SheetProps } from './types';

/**
 * A white cross drawn on a 132 by 132 canvas, shown at the configured size.
 */
const defaultCloseAsset = svgImage(
  '0 0 132 132',
  '<path d="M45 45l42 42M87 45L45 87" stroke="#fff" stroke-width="8" stroke-linecap="round"/>',
);

export function CloseButton({ dismiss, configuration }: Pick<SheetProps, 'dismiss' | 'configuration'>) {
  const { enabled, asset, focusedAsset, size, style } = getCloseButtonProps(configuration);
  // The header still reserves the button's width in this case.
  if (!enabled) return null;
  // The normal and the focused picture fall back to the cross separately, so an empty focused
  // asset shows the cross.
  return (
    <View style={style}>
      <PressArea onPress={dismiss} accessibilityLabel="Close">
        {(isActive) => (
          <Picture
            uri={(isActive ? focusedAsset : asset) || defaultCloseAsset}
            style={size}
            fadeDuration={0}
          />
        )}
      </PressArea>
    </View>
  );
}
