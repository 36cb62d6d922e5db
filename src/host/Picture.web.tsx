import { styledElement } from './browser/styledElement';
import type { PictureProps } from './Picture.types';

const Image = styledElement('img', {
  border: '0 solid black',
  boxSizing: 'border-box',
  contain: 'size', // as large as its style says, whatever the file holds
  flexShrink: 0,
  minHeight: 0,
  minWidth: 0,
  objectFit: 'cover',
  position: 'relative',
});

/** Drawings are images too, never markup of the page: what they hold cannot run there. */
export const Picture = ({ uri, style, resizeMode, onError }: PictureProps) => (
  <Image
    src={uri}
    alt=""
    draggable={false}
    onError={onError}
    style={resizeMode ? [{ objectFit: resizeMode }, style] : style}
  />
);
