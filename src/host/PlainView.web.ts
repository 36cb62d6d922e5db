/*
 * Gives a `div` the layout of a React Native view: a column whose children are stretched.
 */
import { styledElement } from './browser/styledElement';

export const PlainView = styledElement('div', {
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
});
