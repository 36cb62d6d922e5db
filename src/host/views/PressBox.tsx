import { Pressable } from 'react-native';
import type { PressBoxProps } from './PressBox.types';

/** What a finger presses: it takes presses and nothing else, as cells have many. */
export const PressBox = ({ children, ...props }: PressBoxProps) => (
  <Pressable {...props}>{({ pressed }) => children(pressed)}</Pressable>
);
