import type { ReactNode } from 'react';
import { FailureBoundary } from '../../core/layout/FailureBoundary';
import type { UIComponentRecord } from '../../core/types/configuration';
import { componentsLogger } from '../../core/utils/logger';

const logger = componentsLogger.addSubsystem('ComponentBoundary');

interface ComponentBoundaryProps {
  readonly component: UIComponentRecord;
  /**
   * The data that the children show, if they are only a part of the component, such as one entry. After a
   * failure, a new value makes the children render again.
   */
  readonly subject?: unknown;
  /** Shown instead of the children after they have failed. */
  readonly fallback?: ReactNode;
  readonly onFailure?: (error: unknown) => void;
  readonly children: ReactNode;
}

/**
 * Catches errors while the children render. An unexpected value in a feed or a setting then hides only this
 * component, or this part of it, and not the whole screen.
 */
export const ComponentBoundary = ({ component, subject, onFailure, ...boundary }: ComponentBoundaryProps) => (
  <FailureBoundary
    {...boundary}
    subject={subject ?? component}
    onFailure={(error) => {
      const { id, component_type } = component;
      logger.error({ message: `Component ${id} could not be drawn`, data: { id, component_type }, error });
      onFailure?.(error);
    }}
  />
);
