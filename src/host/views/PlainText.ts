import { createElement } from 'react';
import { Text, type TextProps } from 'react-native';

/** A text that only draws: it takes no touches and isn't measured. It has no hooks, so that it can be called. */
export const PlainText = (props: TextProps) => createElement(Text, props);
