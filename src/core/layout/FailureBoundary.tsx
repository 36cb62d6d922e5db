import { Component, type ErrorInfo, type ReactNode } from 'react';

interface FailureBoundaryProps {
  readonly onFailure: (error: Error, info: ErrorInfo) => void;
  /** Shown instead of children that have failed. */
  readonly fallback?: ReactNode;
  /** When this value changes after a failure, the children are rendered again. */
  readonly subject?: unknown;
  readonly children: ReactNode;
}

/** Catches errors that its children throw while they render, so that the rest of the app keeps working. */
export class FailureBoundary extends Component<FailureBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: Error, info: ErrorInfo): void {
    this.props.onFailure(error, info);
  }

  override componentDidUpdate(previous: FailureBoundaryProps, { hasFailed }: { hasFailed: boolean }): void {
    if (hasFailed && previous.subject !== this.props.subject) this.setState({ hasFailed: false });
  }

  override render(): ReactNode {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
