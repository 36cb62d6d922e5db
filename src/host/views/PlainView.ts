import { createElement } from 'react';
import { View, type ViewProps } from 'react-native';

/** A view that only draws: it takes no touches and isn't measured. It has no hooks, so that it can be called. */
export const PlainView = (props: ViewProps) => createElement(View, props);
