import { noop } from 'es-toolkit';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { Modal, type ModalProps, StyleSheet, View } from 'react-native';
import { FocusLayer } from '../../core/focus/Focusable';
import { Curtain, CurtainContext } from '../../core/layout/Curtain';
import { TelevisionCanvas } from '../../core/layout/TelevisionCanvas';
import type { ModalOptions } from '../../core/navigation/types';
import { useOrientation } from '../../core/utils/dimensions';

/** The platform's modal, or the container that the caller brings; it stays for as long as the modal is open. */
export function ModalPresenter({
  ModalContainer = Modal,
  children,
  onOrientationChange,
  ...options
}: ModalOptions) {
  const isBehindCurtain = useContext(CurtainContext);
  const [Container] = useState(() => ModalContainer);
  useOrientationReport(onOrientationChange);

  return (
    <Container {...options} onRequestClose={isBehindCurtain ? noop : options.onRequestClose}>
      <View style={StyleSheet.absoluteFill}>
        <TelevisionCanvas>
          <Curtain>
            <FocusLayer>{children}</FocusLayer>
          </Curtain>
        </TelevisionCanvas>
      </View>
    </Container>
  );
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
