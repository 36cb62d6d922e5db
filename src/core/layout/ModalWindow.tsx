import { noop } from 'es-toolkit';
import { type ComponentType, useContext } from 'react';
import { Modal, type ModalProps, StyleSheet, View } from 'react-native';
import { DockedFilmContext } from '../contexts/DockedFilmContext';
import { FocusLayer } from '../focus/Focusable';
import { Curtain, CurtainContext } from './Curtain';
import { TelevisionCanvas } from './TelevisionCanvas';

interface ModalWindowProps extends ModalProps {
  readonly Container?: ComponentType<ModalProps>;
}

/**
 * A window above the app's own window, with the same canvas, focus handling and curtain. It has its own
 * `DockedFilmContext`, because a docked film lies below it and covers nothing.
 */
export const ModalWindow = DockedFilmContext.withProvider(
  ({ Container = Modal, onRequestClose, children, ...options }: ModalWindowProps) => {
    const isBehindCurtain = useContext(CurtainContext);
    return (
      <Container {...options} onRequestClose={isBehindCurtain ? noop : onRequestClose}>
        <View style={StyleSheet.absoluteFill}>
          <TelevisionCanvas>
            <Curtain>
              <FocusLayer>{children}</FocusLayer>
            </Curtain>
          </TelevisionCanvas>
        </View>
      </Container>
    );
  },
);
