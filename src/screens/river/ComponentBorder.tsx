import type { ReactNode } from 'react';
import type { UIComponentRecord } from '../../core/types/configuration';
import { FailureBorder } from '../../core/utils/FailureBorder';
import { componentsLogger } from '../../core/utils/logger';

const logger = componentsLogger.addSubsystem('ComponentBorder');

interface ComponentBorderProps {
  readonly component: UIComponentRecord;
  /** What of the component is drawn, when it is only a part. */
  readonly subject?: unknown;
  readonly fallback?: ReactNode;
  readonly onFailure?: (error: unknown) => void;
  readonly children: ReactNode;
}

/** One odd value in a feed or a setting costs no more than the component, or the part of it, that it belongs to. */
export function ComponentBorder({
  component,
  subject = component,
  fallback,
  onFailure,
  children,
}: ComponentBorderProps) {
  const fail = (error: unknown) => {
    const { id, component_type } = component;
    logger.error({ message: `Component ${id} could not be drawn`, data: { id, component_type }, error });
    onFailure?.(error);
  };
  return (
    <FailureBorder subject={subject} fallback={fallback} onFailure={fail}>
      {children}
    </FailureBorder>
  );
}
