import { Component, type ErrorInfo, type ReactNode } from 'react';
import { whenDrawn } from '../../core/late/whenDrawn';
import { coreLogger } from '../../core/utils/logger';

const ErrorScreen = whenDrawn(async () => (await import('../../userdata/offline/ErrorScreen')).ErrorScreen);

const logger = coreLogger.addSubsystem('errorBoundary');

interface Props {
  readonly children?: ReactNode;
}

/** Shows the error screen in place of a tree that can't be drawn. */
export class ErrorBoundary extends Component<Props, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  override componentDidCatch(error: Error, info: ErrorInfo): void {
    logger.error({ message: error.message, error, data: info });
  }

  dismissError = (): void => this.setState({ hasError: false });

  override render(): ReactNode {
    return this.state.hasError ? <ErrorScreen dismissError={this.dismissError} /> : this.props.children;
  }
}
