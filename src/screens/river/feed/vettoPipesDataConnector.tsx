import { type ComponentType, memo } from 'react';
import type { UIComponentProps } from '../types';
import { useComponentFeed } from './useComponentFeed';

/** Gives a component the feed that its record names, and draws it again only when that or an input changes. */
export function vettoPipesDataConnector(
  // biome-ignore lint/suspicious/noExplicitAny: the layout chooses the component
  Component: ComponentType<any>,
) {
  const Connected = memo(Component);
  return function DataConnector(props: Omit<UIComponentProps, 'vettoPipesData'>) {
    return <Connected {...props} {...useComponentFeed(props)} />;
  };
}
