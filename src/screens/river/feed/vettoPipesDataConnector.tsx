import { type ComponentType, memo } from 'react';
import type { UIComponentProps } from '../types';
import { useComponentFeed } from './useComponentFeed';

/** Passes a component its feed. The component renders again only when the feed or a prop changes. */
export function vettoPipesDataConnector(
  // biome-ignore lint/suspicious/noExplicitAny: the layout decides which component this is
  Component: ComponentType<any>,
) {
  const Connected = memo(Component);
  return function DataConnector(props: Omit<UIComponentProps, 'vettoPipesData'>) {
    return <Connected {...props} {...useComponentFeed(props)} />;
  };
}
