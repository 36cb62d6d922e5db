import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { FocusLayer } from '../../core/focus/Focusable';
import { TelevisionCanvas } from '../../core/layout/TelevisionCanvas';
import type { ModalOptions } from '../../core/navigation/types';

/** The platform's modal, or the container that the caller brings; it stays for as long as the modal is open. */
export function ModalPresenter({ ModalContainer = Modal, children, ...options }: ModalOptions) {
  const [Container] = useState(() => ModalContainer);
  return (
    <Container {...options}>
      <View style={StyleSheet.absoluteFill}>
        <TelevisionCanvas>
          <FocusLayer>{children}</FocusLayer>
        </TelevisionCanvas>
      </View>
    </Container>
  );
}
