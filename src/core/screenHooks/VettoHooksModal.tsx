import { useContext, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalWindow } from '../layout/ModalWindow';
import type { BottomSheet, ModalOptions } from '../navigation/types';
import { useNavigation } from '../navigation/useNavigation';
import { HookRenderer } from './HookRenderer';
import { VettoHookModalContext } from './VettoHookModalContext';

const SHEET_DELAY_MS = 300;

/** Shows the hook screens of entries that open without a route, such as films in the video modal. */
export function VettoHooksModal() {
  const { state, isHooksExecutionInProgress, isRunningInBackground } = useContext(VettoHookModalContext);
  const { closeVideoModal, isVideoModalDocked } = useNavigation();
  useWithBottomSheet();

  const { screenData } = state;
  if (!screenData) return null;

  if (isRunningInBackground || screenData.hookPlugin.module.presentFullScreen === false) {
    return (
      isHooksExecutionInProgress && (
        <View style={styles.unseen}>
          <HookRenderer screenData={screenData} />
        </View>
      )
    );
  }

  const cancel = () => {
    screenData.callback({ success: false, payload: screenData.payload });
    // a docked film plays on, because the hook may belong to something else, such as a tab
    if (!isVideoModalDocked()) closeVideoModal();
  };
  return (
    <ModalWindow
      animationType="slide"
      transparent
      visible={isHooksExecutionInProgress}
      onRequestClose={cancel}
    >
      <HookRenderer screenData={screenData} />
    </ModalWindow>
  );
}

/** Closes an open bottom sheet, which would cover the hook's screen, and opens the sheet again afterwards. */
function useWithBottomSheet(): void {
  const { state, isHooksExecutionInProgress, isPresentationFullScreen } = useContext(VettoHookModalContext);
  const { modalState, closeModalBottomSheet, openModalBottomSheet } = useNavigation();
  const saved = useRef<(BottomSheet & { options?: ModalOptions }) | null>(null);
  const isCovering = isHooksExecutionInProgress && isPresentationFullScreen && state.path !== null;

  useLayoutEffect(() => {
    const screen = modalState?.visible ? modalState.screen : undefined;

    if (isCovering && !saved.current && screen && 'ModalBottomSheetContent' in screen) {
      saved.current = { ...(screen as BottomSheet), options: modalState?.options };
      closeModalBottomSheet();
    } else if (!isHooksExecutionInProgress && saved.current && !modalState?.visible) {
      const timer = setTimeout(() => {
        if (saved.current) openModalBottomSheet(saved.current);
        saved.current = null;
      }, SHEET_DELAY_MS);
      return () => clearTimeout(timer);
    }
  }, [isCovering, isHooksExecutionInProgress, modalState, closeModalBottomSheet, openModalBottomSheet]);
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 0, height: 0, opacity: 0, overflow: 'hidden', zIndex: 0 },
});
