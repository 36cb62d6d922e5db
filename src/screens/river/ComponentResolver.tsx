/*
 * Looks up what is needed to draw one component record and leaves the layout to the caller. The
 * two hooks supply the component and its cell renderer, and the function in `children` decides how
 * they are placed. An unknown component type yields null, so the row is left out and the rest of
 * the screen still renders.
 */
import { type ComponentType, type ReactNode, useEffect } from 'react';
import type { CellRenderer } from '../../cells/engine/types';
import type { Decorators } from '../../core/plugins/lookup';
import type { UIComponentRecord } from '../../core/types/configuration';
import { componentsLogger } from '../../core/utils/logger';
import { useCellResolver } from './useCellResolver';
import { useComponentResolver } from './useComponentResolver';

const logger = componentsLogger.addSubsystem('ComponentResolver');

interface ComponentResolverProps {
  readonly component: UIComponentRecord;
  readonly decorators?: Decorators;
  // biome-ignore lint/suspicious/noExplicitAny: the layout decides which component this is
  readonly children: (Component: ComponentType<any>, CellRenderer: CellRenderer) => ReactNode;
}

/** Finds the React component and the cell renderer for a component record, and passes both to `children`. */
export function ComponentResolver({ component, decorators, children }: ComponentResolverProps) {
  const { component_type } = component;
  const Component = useComponentResolver({ componentType: component_type, decorators }, [component_type]);
  const CellRenderer = useCellResolver({ component });
  const isMissing = !Component;

  // The warning is logged after the render, and again only if the type or the missing state
  // changes. Repeated renders with the same unknown type stay silent.
  useEffect(() => {
    if (isMissing) {
      logger.warning(`Component ${component_type} cannot be found - it is skipped from rendering`);
    }
  }, [isMissing, component_type]);
  return Component ? children(Component, CellRenderer) : null;
}
