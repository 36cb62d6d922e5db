import { useEffect, useEffectEvent, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { ModalWindow } from '../../core/layout/ModalWindow';
import type { ModalOptions } from '../../core/navigation/types';
import { useOrientation } from '../../core/utils/dimensions';

/**
 * Shows a modal in the platform's modal view or in the caller's container. The container does not change
 * while the modal is open.
 */
export function ModalPresenter({ ModalContainer = Modal, onOrientationChange, ...options }: ModalOptions) {
  const [Container] = useState(() => ModalContainer);
  useOrientationReport(onOrientationChange);

  return <ModalWindow {...options} Container={Container} />;
}

/** Reports the orientation when the modal opens and at each change. Not all platforms' modals report it. */
function useOrientationReport(listener: ModalProps['onOrientationChange']): void {
  const orientation = useOrientation();
  const report = useEffectEvent(() =>
    listener?.({ nativeEvent: { orientation } } as Parameters<typeof listener>[0]),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: reports each change
  useEffect(() => report(), [orientation]);
}
