/*
 * Draws one child of a group within an error boundary, after the resolver has found its component
 * and cell renderer. The deep comparison matters because `getFeedSlices` creates new objects on
 * each call; functions are still compared by identity, so callers should pass stable callbacks.
 */
import { isEqual, noop } from 'es-toolkit';
import { memo } from 'react';
import { ComponentBoundary } from '../../screens/river/ComponentBoundary';
import { ComponentResolver } from '../../screens/river/ComponentResolver';
import type { UIComponentProps } from '../../screens/river/types';

/**
 * Both omitted props are filled in below: the resolver supplies the renderer, and `noop` swallows
 * the child's load report.
 */
export type GroupItemProps = Omit<UIComponentProps, 'CellRenderer' | 'onLoadFinished'>;

/** One child of a group. It is rendered again only when its own entries or settings change. */
export const GroupItem = memo(function GroupItem(props: GroupItemProps) {
  const { component, componentIndex, onLoadFailed } = props;
  return (
    <ComponentBoundary
      component={component}
      subject={props.vettoPipesData}
      onFailure={(error) => onLoadFailed?.({ error, index: componentIndex })}
    >
      <ComponentResolver component={component}>
        {(Component, CellRenderer) => (
          <Component {...props} CellRenderer={CellRenderer} onLoadFinished={noop} />
        )}
      </ComponentResolver>
    </ComponentBoundary>
  );
}, isEqual);
