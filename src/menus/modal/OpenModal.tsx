import { useEffect, useState } from 'react';
import type { ScreenData } from '../../core/navigation/types';
import { useNavigation, useNavigationSource } from '../../core/navigation/useNavigation';
import { ModalContent } from './ModalContent';
import { ModalPresenter } from './ModalPresenter';

/** Renders the modal that the navigator has opened. */
export function OpenModal() {
  const { modalState } = useNavigation();
  const { get: getNavigator } = useNavigationSource();
  const [isShown, setShown] = useState(false);

  // the modal is hidden at the first render, so that it runs its opening animation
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
        // this modal's end is not reported if another modal has opened by now
        if (!getNavigator().modalState?.visible) options?.onDismiss?.();
      }}
    >
      <ModalContent modalScreenProps={modalScreenProps} />
    </ModalPresenter>
  );
}
