/*
 * Draws a picture in a press area and tints its background while the area is pressed or focused.
 * Props it doesn't use itself go on to PressArea, which decides between touch and remote control.
 */
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '../../host/views/Picture';
import { PressArea, type PressAreaProps } from './PressArea';

/**
 * The omitted props are set by the button itself; `label` takes the place of `accessibilityLabel`.
 */
interface ActionButtonProps extends Omit<PressAreaProps, 'style' | 'children' | 'accessibilityLabel'> {
  readonly imageUrl?: string;
  /**
   * Applies to the outer view, so it doesn't change with the active state.
   */
  readonly buttonStyles?: StyleProp<ViewStyle>;
  readonly imageStyle?: ImageStyle;
  /** The text that a screen reader speaks. */
  readonly label?: string;
}

/** An image that can be pressed. */
export const ActionButton = ({
  imageUrl,
  buttonStyles,
  imageStyle = { width: 50, height: 50 },
  label,
  ...area
}: ActionButtonProps) => (
  <View style={buttonStyles}>
    <PressArea {...area} accessibilityLabel={label} style={(isActive) => isActive && layout.active}>
      {() => <Picture uri={imageUrl} resizeMode="contain" style={imageStyle} />}
    </PressArea>
  </View>
);

const layout = StyleSheet.create({
  active: { borderRadius: 8, backgroundColor: 'rgba(160, 160, 160, 0.4)' },
});
