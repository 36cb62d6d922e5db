import { whenDrawn } from '../../core/late/whenDrawn';
import { useNavigationValue } from '../../core/navigation/useNavigation';

const OpenModal = whenDrawn(async () => (await import('./OpenModal')).OpenModal);

/** Nothing until something opens a modal. */
export function ModalProvider() {
  const isOpen = useNavigationValue(({ modalState }) => Boolean(modalState?.screen));
  return isOpen && <OpenModal />;
}
