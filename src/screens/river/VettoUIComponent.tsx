import { type ComponentType, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { isEmptyOrNil } from '../../core/utils/empty';
import type { UIComponentProps } from './types';

// biome-ignore lint/suspicious/noExplicitAny: a plugin's component may have further props
type PluginComponent = ComponentType<any>;

interface Options {
  /** The component calls `onLoadFinished` itself. */
  readonly skipOnLoadFinished?: boolean;
  /** The component is also shown if its record has no data source. */
  readonly allowsEmptyDataSource?: boolean;
}

interface Definition {
  readonly Component: PluginComponent;
  readonly ErrorComponent?: PluginComponent;
  readonly LoadingComponent?: PluginComponent;
  readonly options?: Options;
}

/** Shows a plugin's component in a river when its feed has loaded, and reports the loading to the river. */
export function VettoUIComponent(
  definition: Definition | PluginComponent,
  ErrorComponent?: PluginComponent,
  LoadingComponent?: PluginComponent,
  options?: Options,
): ComponentType<UIComponentProps> {
  const given = definition as Partial<Definition>;
  const Component = given.Component ?? (definition as PluginComponent);
  const Failed = ErrorComponent ?? given.ErrorComponent ?? Nothing;
  const Loading = LoadingComponent ?? given.LoadingComponent ?? Nothing;
  const { skipOnLoadFinished = false, allowsEmptyDataSource = false } = options ?? given.options ?? {};

  return function UIComponent(props: UIComponentProps) {
    const { component, componentIndex, vettoPipesData, isReadyToRender = always } = props;
    const { loading, error, data, url, isRetried = false } = vettoPipesData ?? {};
    const drawsWithoutFeed = allowsEmptyDataSource && isEmptyOrNil(component.data?.source);
    // after a failed refresh, the component keeps showing the feed that loaded before
    const failure = drawsWithoutFeed || loading || data ? undefined : error;
    // without an address, the feed will never load
    const settled = (loading === false && !isRetried) || (loading === true && !url);

    const { onLoadStarted, onLoadFinished, onLoadFailed } = props;
    const isWaiting = (loading === true || isRetried) && !drawsWithoutFeed;
    // biome-ignore lint/correctness/useExhaustiveDependencies: one report each time loading begins
    useLayoutEffect(() => {
      if (isWaiting) onLoadStarted?.(isRetried);
    }, [isWaiting]);
    // biome-ignore lint/correctness/useExhaustiveDependencies: one report each time loading ends
    useLayoutEffect(() => {
      if (settled && !skipOnLoadFinished) onLoadFinished();
    }, [settled]);
    // biome-ignore lint/correctness/useExhaustiveDependencies: one report for each failure
    useLayoutEffect(() => {
      if (failure && !isRetried) onLoadFailed?.({ error: failure, index: componentIndex });
    }, [failure, isRetried]);

    if (drawsWithoutFeed) return <Component {...props} />;
    if (loading) return <Loading {...props} />;
    if (failure) return <Failed {...props} />;
    if (isReadyToRender(componentIndex)) return <Component {...props} />;
    return <View style={placeholder} />;
  };
}

const placeholder = { width: 1000, height: 1000, flex: 1 };

const Nothing = () => null;
const always = () => true;
