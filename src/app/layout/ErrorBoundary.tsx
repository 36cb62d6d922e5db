import { type ReactNode, useContext, useState } from 'react';
import { whenDrawn } from '../../core/late/whenDrawn';
import { FailureBoundary } from '../../core/layout/FailureBoundary';
import { useNavigation } from '../../core/navigation/useNavigation';
import { VettoHookModalContext } from '../../core/screenHooks/VettoHookModalContext';
import { coreLogger } from '../../core/utils/logger';

const ErrorScreen = whenDrawn(async () => (await import('../../userdata/offline/ErrorScreen')).ErrorScreen);

const logger = coreLogger.addSubsystem('errorBoundary');

/** Shows the error screen if a component inside fails to render. */
export function ErrorBoundary({ children }: { readonly children?: ReactNode }) {
  const [attempt, setAttempt] = useState(1);
  const { screenData: hook } = useContext(VettoHookModalContext).state;
  const { closeVideoModal } = useNavigation();

  const dismissError = () => {
    // otherwise, a hook that has failed before a download or a film would be shown again
    hook?.callback({ success: false, payload: hook.payload });
    closeVideoModal();
    setAttempt(attempt + 1);
  };

  return (
    <FailureBoundary
      subject={attempt}
      onFailure={(error, info) => logger.error({ message: error.message, error, data: info })}
      fallback={<ErrorScreen dismissError={dismissError} />}
    >
      {children}
    </FailureBoundary>
  );
}
