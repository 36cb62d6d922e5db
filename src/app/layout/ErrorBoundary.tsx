import { type ReactNode, useState } from 'react';
import { whenDrawn } from '../../core/late/whenDrawn';
import { FailureBoundary } from '../../core/layout/FailureBoundary';
import { coreLogger } from '../../core/utils/logger';

const ErrorScreen = whenDrawn(async () => (await import('../../userdata/offline/ErrorScreen')).ErrorScreen);

const logger = coreLogger.addSubsystem('errorBoundary');

/** Shows the error screen if a component inside fails to render. */
export function ErrorBoundary({ children }: { readonly children?: ReactNode }) {
  const [attempt, setAttempt] = useState(1);
  return (
    <FailureBoundary
      subject={attempt}
      onFailure={(error, info) => logger.error({ message: error.message, error, data: info })}
      fallback={<ErrorScreen dismissError={() => setAttempt(attempt + 1)} />}
    >
      {children}
    </FailureBoundary>
  );
}
