import { useEffect, useEffectEvent, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { ModalWindow } from '../../core/layout/ModalWindow';
import type { ModalOptions } from '../../core/navigation/types';
import { useOrientation } from '../../core/utils/dimensions';

/** The platform's modal, or the container that the caller brings; it stays for as long as the modal is open. */
export function ModalPresenter({ ModalContainer = Modal, onOrientationChange, ...options }: ModalOptions) {
  const [Container] = useState(() => ModalContainer);
  useOrientationReport(onOrientationChange);

  return <ModalWindow {...options} Container={Container} />;
}

/** Only some hosts' modals report their orientation: first as they open, then at each change. */
function useOrientationReport(listener: ModalProps['onOrientationChange']): void {
  const orientation = useOrientation();
  const report = useEffectEvent(() =>
    listener?.({ nativeEvent: { orientation } } as Parameters<typeof listener>[0]),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is told
  useEffect(() => report(), [orientation]);
}
