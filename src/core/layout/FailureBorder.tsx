import { Component, type ReactNode } from 'react';

interface FailureBorderProps {
  readonly onFailure: (error: Error) => void;
  /** Stands in for what can't be drawn. */
  readonly fallback?: ReactNode;
  readonly children: ReactNode;
}

/** What fails inside, at whatever drawing, fails alone. */
export class FailureBorder extends Component<FailureBorderProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: Error): void {
    this.props.onFailure(error);
  }

  override render(): ReactNode {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
