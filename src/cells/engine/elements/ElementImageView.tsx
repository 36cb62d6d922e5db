import { isEqual } from 'es-toolkit';
import { memo } from 'react';
import type { ImageStyle } from 'react-native';
import { Picture } from '../../../host/Picture';
import type { PictureProps } from '../../../host/Picture.types';
import { PlainView } from '../../../host/PlainView';

export interface ElementImageViewProps extends Omit<PictureProps, 'uri' | 'style'> {
  readonly uri: string | undefined;
  readonly style?: ImageStyle;
}

/** Draws a picture; without one, its box keeps its place and its colour. */
export const ElementImageView = memo(function ElementImageView({ uri, ...props }: ElementImageViewProps) {
  return uri && typeof uri === 'string' ? (
    <Picture uri={uri} {...props} />
  ) : (
    <PlainView style={props.style} />
  );
}, isEqual);
