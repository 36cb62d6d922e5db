import { useContext, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalWindow } from '../layout/ModalWindow';
import type { BottomSheet, ModalOptions } from '../navigation/types';
import { useIsInScreen, useNavigation, useNavigationSource } from '../navigation/useNavigation';
import { HookRenderer } from './HookRenderer';
import type { HookScreenData } from './types';
import { VettoHookModalContext } from './VettoHookModalContext';

const SHEET_DELAY_MS = 300;

/** Shows the hook screens of entries that open without a route, such as films in the video modal. */
export function VettoHooksModal() {
  const { state, isHooksExecutionInProgress, isRunningInBackground } = useContext(VettoHookModalContext);
  const { screenData } = state;
  const isUnseen = isRunningInBackground || screenData?.hookPlugin.module.presentFullScreen === false;
  useWithBottomSheet();
  useGivingWay(isHooksExecutionInProgress && !isUnseen ? screenData : null);

  if (!screenData) return null;

  if (isUnseen) {
    return (
      isHooksExecutionInProgress && (
        <View style={styles.unseen}>
          <HookRenderer screenData={screenData} />
        </View>
      )
    );
  }

  return (
    <ModalWindow
      animationType="slide"
      transparent
      visible={isHooksExecutionInProgress}
      onRequestClose={() => cancel(screenData)}
    >
      <HookRenderer screenData={screenData} />
    </ModalWindow>
  );
}

/** Whoever started the hook then closes the film that has waited for the hook. */
const cancel = ({ callback, payload }: HookScreenData) => callback({ success: false, payload });

/** Cancels a hook whose screen covers the app when another screen opens, because the hook would hide it. */
function useGivingWay(covering: HookScreenData | null): void {
  const { get } = useNavigationSource();
  const isInScreen = useIsInScreen();
  // kept in the state, because a hook can open a screen with its answer: then the next hook is cancelled
  const [isHiding, setHiding] = useState(false);

  useLayoutEffect(() => {
    // a hook inside a screen, such as a tab's gate, ends when the user leaves the screen, and returns with it
    if (!covering || isInScreen) return setHiding(false);
    if (isHiding) return cancel(covering);
    // a film that opens is the film that waits for this hook, or takes that film's place
    return get().addCover((opensFilm) => opensFilm || setHiding(true));
  }, [covering, isHiding, get, isInScreen]);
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
