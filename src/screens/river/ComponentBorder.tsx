import type { ReactNode } from 'react';
import { FailureBorder } from '../../core/layout/FailureBorder';
import type { UIComponentRecord } from '../../core/types/configuration';
import { componentsLogger } from '../../core/utils/logger';

const logger = componentsLogger.addSubsystem('ComponentBorder');

interface ComponentBorderProps {
  readonly component: UIComponentRecord;
  /** What of the component is drawn, when it is only a part. */
  readonly subject?: unknown;
  /** Stands in for what can't be drawn. */
  readonly fallback?: ReactNode;
  readonly onFailure?: (error: unknown) => void;
  readonly children: ReactNode;
}

/** One odd value in a feed or a setting costs no more than the component, or the part of it, that it belongs to. */
export const ComponentBorder = ({ component, subject, onFailure, ...border }: ComponentBorderProps) => (
  <FailureBorder
    {...border}
    subject={subject ?? component}
    onFailure={(error) => {
      const { id, component_type } = component;
      logger.error({ message: `Component ${id} could not be drawn`, data: { id, component_type }, error });
      onFailure?.(error);
    }}
  />
);
