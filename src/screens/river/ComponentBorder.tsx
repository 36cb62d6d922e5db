import { Component, type ReactNode } from 'react';
import type { UIComponentRecord } from '../../core/types/configuration';
import { componentsLogger } from '../../core/utils/logger';

const logger = componentsLogger.addSubsystem('ComponentBorder');

interface ComponentBorderProps {
  readonly component: UIComponentRecord;
  /** What of the component is drawn, when it is only a part. Another subject is tried anew. */
  readonly subject?: unknown;
  /** Stands in for what can't be drawn. */
  readonly fallback?: ReactNode;
  readonly onFailure?: (error: unknown) => void;
  readonly children: ReactNode;
}

/** One odd value in a feed or a setting costs no more than the component, or the part of it, that it belongs to. */
export class ComponentBorder extends Component<ComponentBorderProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    const { id, component_type } = this.props.component;
    logger.error({ message: `Component ${id} could not be drawn`, data: { id, component_type }, error });
    this.props.onFailure?.(error);
  }

  override componentDidUpdate(previous: ComponentBorderProps, { hasFailed }: { hasFailed: boolean }): void {
    if (hasFailed && subjectOf(previous) !== subjectOf(this.props)) this.setState({ hasFailed: false });
  }

  override render(): ReactNode {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}

const subjectOf = ({ subject, component }: ComponentBorderProps) => subject ?? component;
