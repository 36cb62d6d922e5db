import { useContext } from 'react';
import { type ImageStyle, StyleSheet } from 'react-native';
import type { PipesEntry } from '../../../core/types/feed';
import { isTV } from '../../../core/utils/platform';
import { Picture } from '../../../host/views/Picture';
import type { PictureProps } from '../../../host/views/Picture.types';
import type { CellState } from '../types';
import { useAction } from '../useActions';
import { useEntryAction } from '../useEntryAction';
import { extractAsset } from './actionAssets';
import { ButtonStateContext } from './ButtonStateContext';

interface ImageElementProps extends Pick<PictureProps, 'style' | 'resizeMode' | 'fadeDuration'> {
  readonly uri?: string | null;
  readonly placeholderImage?: string | null;
  readonly entry?: PipesEntry;
  /** Either the picture's address, or as `context` the action plugin whose icon for the entry is shown. */
  readonly source?: { readonly uri?: string | null; readonly context?: string };
  readonly state?: CellState;
}

/** A picture. Its placeholder is shown instead when the picture is missing or cannot be loaded. */
export const ImageElement = (props: ImageElementProps) =>
  props.source?.context ? <ActionImage {...props} /> : plainImage(props);

function ActionImage(props: ImageElementProps) {
  const action = useAction(props.source?.context);
  const { entryState } = useEntryAction(action, props.entry);
  const buttonState = useContext(ButtonStateContext);
  const state = props.state ?? buttonState;
  const icon = action && state ? extractAsset(!isTV(), entryState?.asset, state) : undefined;
  return plainImage({ ...props, icon });
}

function plainImage({
  uri,
  placeholderImage,
  source,
  icon,
  style,
  resizeMode,
  fadeDuration,
}: ImageElementProps & { icon?: { uri?: string } }) {
  const address = icon ? icon.uri : uri || source?.uri;
  const placeholder = icon ? undefined : placeholderImage;
  if (!address && !placeholder && isInvisible(style)) return null;
  return (
    <Picture
      uri={address}
      placeholder={placeholder}
      style={style}
      resizeMode={resizeMode}
      fadeDuration={fadeDuration}
    />
  );
}

/**
 * Whether an image without an address would be invisible, because it takes no room and has no colour. An
 * example is the badge of an entry that has no badge.
 */
function isInvisible(style: PictureProps['style']): boolean {
  const { position, backgroundColor } = (StyleSheet.flatten(style) ?? {}) as ImageStyle;
  return position === 'absolute' && backgroundColor === 'transparent';
}
