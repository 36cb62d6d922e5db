/*
 * Draws a remote image that reports presses, with one style for the box around it and another for
 * the image.
 */
import { Image, type ImageStyle, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

interface ActionButtonProps {
  readonly onPress: () => void;
  readonly imageUrl?: string;
  readonly buttonStyles?: StyleProp<ViewStyle>;
  /**
   * Replaces the default as a whole: a style of only { width: 80 } also drops the height of 50 and
   * the "contain" mode.
   */
  readonly imageStyle?: ImageStyle;
}

/** An image that can be pressed. */
export const ActionButton = ({
  onPress,
  imageUrl,
  buttonStyles,
  imageStyle = { width: 50, height: 50, resizeMode: 'contain' },
}: ActionButtonProps) => (
  <View style={buttonStyles}>
    <TouchableOpacity onPress={onPress}>
      <Image source={{ uri: imageUrl }} style={imageStyle} />
    </TouchableOpacity>
  </View>
);
