import type { ImageStyle, StyleProp } from 'react-native';
import { Picture } from '../../../../host/views/Picture';
import { icons } from '../icons';
import type { ReadValue } from '../types';

interface IconProps {
  readonly name: string;
  readonly value: ReadValue;
  readonly style: StyleProp<ImageStyle>;
}

/** Shows the picture that the configuration sets for `name`, or else the built-in icon. */
export function Icon({ name, value, style }: IconProps) {
  const uri = (value(name) || icons[name as keyof typeof icons]) as string | undefined;
  return uri ? <Picture uri={uri} resizeMode="contain" fadeDuration={0} style={style} /> : null;
}
