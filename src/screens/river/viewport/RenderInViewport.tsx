import { type ComponentType, memo } from 'react';
import { View } from 'react-native';

interface RenderInViewportProps {
  readonly inViewport: boolean;
  readonly lazyLoadingEnabled?: boolean;
  /** What the component took up when it was last drawn. */
  readonly height?: number;
  // biome-ignore lint/suspicious/noExplicitAny: takes the further inputs, whatever they are
  readonly Component: ComponentType<any>;
  readonly id: string;
  readonly [input: string]: unknown;
}

/** Holds the component's place until it comes near the visible part. */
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
