import { Component, type ErrorInfo, type ReactNode } from 'react';

interface FailureBorderProps {
  readonly onFailure: (error: Error, info: ErrorInfo) => void;
  /** Stands in for what can't be drawn. */
  readonly fallback?: ReactNode;
  /** What is drawn: another subject is tried anew. */
  readonly subject?: unknown;
  readonly children: ReactNode;
}

/** What fails inside, at whatever drawing, fails alone. */
export class FailureBorder extends Component<FailureBorderProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: Error, info: ErrorInfo): void {
    this.props.onFailure(error, info);
  }

  override componentDidUpdate(previous: FailureBorderProps, { hasFailed }: { hasFailed: boolean }): void {
    if (hasFailed && previous.subject !== this.props.subject) this.setState({ hasFailed: false });
  }

  override render(): ReactNode {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
