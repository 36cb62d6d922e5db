import { whenDrawn } from '../../core/late/whenDrawn';
import { useNavigationValue } from '../../core/navigation/useNavigation';

const OpenModal = whenDrawn(async () => (await import('./OpenModal')).OpenModal);

/** Renders the open modal. Its code is loaded when the first modal opens. */
export function ModalProvider() {
  const isOpen = useNavigationValue(({ modalState }) => Boolean(modalState?.screen));
  return isOpen && <OpenModal />;
}
