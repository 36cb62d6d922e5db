import { createElement, type ReactNode, type Ref } from 'react';
import { type StyleProp, StyleSheet } from 'react-native';
import { StyleSheet as WebStyleSheet } from 'react-native-web';
import { useLocaleContext } from 'react-native-web/dist/modules/useLocale/index.js';

interface StyledElementProps {
  readonly ref?: Ref<unknown>;
  readonly style?: StyleProp<object>;
  readonly testID?: string;
  readonly children?: ReactNode;
  /** Attributes of the page's element. */
  readonly [attribute: string]: unknown;
}

/**
 * An element that takes the toolkit's styles and nothing else of it: the toolkit's own views prepare for touches and
 * measurements, which takes most of the time when a row of cells comes in.
 */
export function styledElement(tag: string, base: object) {
  // by this name the toolkit makes one class of it all, which every other style overrides
  const { base$raw } = StyleSheet.create({ base$raw: base });

  return function StyledElement({ style, testID, ...attributes }: StyledElementProps) {
    const writingDirection = useLocaleContext().direction;
    const [className, inlineStyle] = WebStyleSheet.resolve([base$raw, style], { writingDirection });
    return createElement(tag, { ...attributes, 'data-testid': testID, className, style: inlineStyle });
  };
}
