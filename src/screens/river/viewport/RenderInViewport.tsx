import { type ComponentType, memo } from 'react';
import { View } from 'react-native';

interface RenderInViewportProps {
  readonly inViewport: boolean;
  readonly lazyLoadingEnabled?: boolean;
  /** The height of the component when it was last rendered. */
  readonly height?: number;
  // biome-ignore lint/suspicious/noExplicitAny: receives all further props, whose types are unknown here
  readonly Component: ComponentType<any>;
  readonly id: string;
  readonly [input: string]: unknown;
}

/** Renders an empty view with the component's height while the component is far from the visible part. */
export const RenderInViewport = memo(function RenderInViewport({
  inViewport,
  lazyLoadingEnabled,
  height,
  Component,
  id,
  ...inputs
}: RenderInViewportProps) {
  return inViewport || lazyLoadingEnabled === false ? (
    <Component key={id} {...inputs} />
  ) : (
    <View style={{ height }} />
  );
});
