import { Component, type ReactNode } from 'react';

interface Props {
  /** Whatever is drawn here: another subject is tried anew. */
  readonly subject?: unknown;
  readonly onFailure: (error: unknown) => void;
  /** Stands in for what can't be drawn. */
  readonly fallback?: ReactNode;
  readonly children: ReactNode;
}

/** Keeps what can't be drawn from taking the screen around it down. */
export class FailureBorder extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    this.props.onFailure(error);
  }

  override componentDidUpdate({ subject }: Props, { hasFailed }: { hasFailed: boolean }): void {
    if (hasFailed && subject !== this.props.subject) this.setState({ hasFailed: false });
  }

  override render(): ReactNode {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
