import { useNavigationValue } from '../../core/navigation/useNavigation';
import { whenDrawn } from '../../core/plugins/whenDrawn';

export const OpenModal = whenDrawn(async () => (await import('./OpenModal')).OpenModal);

/** Nothing until something opens a modal. */
export function ModalProvider() {
  const isOpen = useNavigationValue(({ modalState }) => Boolean(modalState?.screen));
  return isOpen && <OpenModal />;
}
