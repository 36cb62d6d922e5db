/*
 * Draws one touchable control whose icon name decides its label, test ID and content. Two names
 * are special: 'play_next' adds the countdown ring, and 'buffering' puts a spinner in the icon's
 * place. The caller's `style` comes last, so it can override the size.
 */
import { startCase } from 'es-toolkit';
import { ActivityIndicator, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import type { ReadValue } from '../types';
import { Icon } from './Icon';
import { PlayNextCircle } from './PlayNextCircle';
import { type ButtonSize, buttonSizes, buttonStyle, iconStyle } from './sizes';

interface ButtonProps {
  readonly size: ButtonSize;
  /**
   * The label is derived from this name: 'play_next' is read out as "Play Next".
   */
  readonly icon: string;
  readonly value: ReadValue;
  readonly onPress: () => void;
  readonly style?: StyleProp<ViewStyle>;
  /**
   * Used only with the 'play_next' icon; null or undefined counts as 0.
   */
  readonly playNextPercentsOfComplete?: number | null;
}

/** A button with an icon, or with a spinner while the player buffers. */
export function Button(props: ButtonProps) {
  const { size, icon, value, onPress, style, playNextPercentsOfComplete } = props;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={startCase(icon)}
      testID={`player-${icon}`}
      onPress={onPress}
      style={[buttonStyle, buttonSizes[size], style]}
    >
      {icon === 'play_next' && <PlayNextCircle percentsOfComplete={playNextPercentsOfComplete ?? 0} />}
      {icon === 'buffering' ? (
        <ActivityIndicator
          size={size === 'small' ? 'small' : 'large'}
          color={(value('buffering_color') as string) || 'white'}
        />
      ) : (
        <Icon name={icon} value={value} style={iconStyle[size]} />
      )}
    </TouchableOpacity>
  );
}
