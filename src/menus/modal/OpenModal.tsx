import { useEffect, useState } from 'react';
import type { ScreenData } from '../../core/navigation/types';
import { useNavigation, useNavigationSource } from '../../core/navigation/useNavigation';
import { ModalContent } from './ModalContent';
import { ModalPresenter } from './ModalPresenter';

/** Draws the navigator's modal record. */
export function OpenModal() {
  const { modalState } = useNavigation();
  const { get: getNavigator } = useNavigationSource();
  const [isShown, setShown] = useState(false);

  // first drawn hidden, so that the modal view runs its opening animation
  useEffect(() => setShown(modalState !== null), [modalState]);

  if (!modalState?.screen) return null;
  const { screen, options, props, visible } = modalState;

  const modalScreenProps = {
    screenData: screen,
    screenId: (screen as ScreenData).id as string | undefined,
    screenType: 'river',
    ...props,
  };
  return (
    <ModalPresenter
      {...options}
      visible={isShown && visible}
      onDismiss={() => {
        // a modal that was opened meanwhile stays
        if (!getNavigator().modalState?.visible) options?.onDismiss?.();
      }}
    >
      <ModalContent modalScreenProps={modalScreenProps} />
    </ModalPresenter>
  );
}
