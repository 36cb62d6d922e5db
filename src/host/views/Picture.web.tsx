import { styledElement } from '../browser/styledElement';
import type { PictureProps } from './Picture.types';

const imageStyle = {
  border: '0 solid black',
  boxSizing: 'border-box',
  contain: 'size', // as large as its style says, whatever the file holds
  flexShrink: 0,
  minHeight: 0,
  minWidth: 0,
  position: 'relative',
};

const drawings = {
  cover: styledElement('img', { ...imageStyle, objectFit: 'cover' }),
  contain: styledElement('img', { ...imageStyle, objectFit: 'contain' }),
};

/** Drawings are images too, never markup of the page: what they hold cannot run there. */
export const Picture = ({ uri, style, resizeMode = 'cover', onError }: PictureProps) =>
  drawings[resizeMode]({
    // a browser takes long over a drawing in the address itself, and would do so before it paints
    loading: uri.startsWith('data:') ? 'lazy' : undefined,
    src: uri,
    alt: '',
    draggable: false,
    onError,
    style,
  });
