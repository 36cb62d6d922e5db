import { createElement, type ReactNode, type Ref } from 'react';
import { type StyleProp, StyleSheet } from 'react-native';
import { StyleSheet as WebStyleSheet } from 'react-native-web';

interface StyledElementProps {
  readonly ref?: Ref<unknown>;
  readonly style?: StyleProp<object>;
  readonly testID?: string;
  readonly children?: ReactNode;
  /** All other props become attributes of the element. */
  readonly [attribute: string]: unknown;
}

type ResolvedStyle = ReturnType<typeof WebStyleSheet.resolve>;

/** Creates a component for an HTML or SVG element that accepts the styles of React Native. */
export function styledElement(tag: string, base: object) {
  // react-native-web turns a style named `…$raw` into one class, which all other styles override
  const { base$raw } = StyleSheet.create({ base$raw: base });
  const resolved = { ltr: new WeakMap<object, ResolvedStyle>(), rtl: new WeakMap<object, ResolvedStyle>() };

  /** Caches the result, because cells have the same styles for every entry. */
  function resolve(style: StyleProp<object>): ResolvedStyle {
    const writingDirection = document.dir === 'rtl' ? 'rtl' : 'ltr';
    const key = style || base$raw;
    const known = resolved[writingDirection].get(key);
    if (known) return known;
    const result = WebStyleSheet.resolve([base$raw, style], { writingDirection });
    resolved[writingDirection].set(key, result);
    return result;
  }

  return function StyledElement({ style, testID, ...attributes }: StyledElementProps) {
    const [className, inlineStyle] = resolve(style);
    return createElement(tag, { ...attributes, 'data-testid': testID, className, style: inlineStyle });
  };
}
