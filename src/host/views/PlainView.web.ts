/*
 * Draws a view as a plain `div` with fixed base styles, which the web press box also builds on.
 */
import { styledElement } from '../browser/styledElement';

export const viewStyle = {
  alignItems: 'stretch',
  border: '0 solid black',
  boxSizing: 'border-box',
  display: 'flex',
  flexBasis: 'auto',
  flexDirection: 'column',
  flexShrink: 0,
  minHeight: 0,
  minWidth: 0,
  position: 'relative',
  zIndex: 0,
};

export const PlainView = styledElement('div', viewStyle);
