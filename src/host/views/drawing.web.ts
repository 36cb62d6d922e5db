/*
 * Offers SVG elements as browser tags with the prop types of react-native-svg, whose import is
 * erased because it contains types only.
 */
import type { ComponentType } from 'react';
import type * as native from 'react-native-svg';
import { styledElement } from '../browser/styledElement';

/** Browsers render SVG themselves. react-native-svg would load all of react-native-web at the app's start. */
export const Svg = styledElement('svg', {}) as ComponentType<native.SvgProps>;

/**
 * The cast matters to TypeScript alone: at runtime `Circle` is the string 'circle', which React
 * renders as that tag.
 */
const element = <Props>(tag: string) => tag as unknown as ComponentType<Props>;

export const Circle = element<native.CircleProps>('circle');
export const Defs = element<{ children?: React.ReactNode }>('defs');
export const G = element<native.GProps>('g');
export const LinearGradient = element<native.LinearGradientProps>('linearGradient');
export const Path = element<native.PathProps>('path');
export const Rect = element<native.RectProps>('rect');
export const Stop = element<native.StopProps>('stop');
