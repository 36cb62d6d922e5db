import { type ReactNode, useState } from 'react';
import { NavigationContext, type NavigationSource } from './NavigationContext';
import type { Navigator } from './types';
import { useNavigationSource } from './useNavigation';

/**
 * Gives the screen in the app-wide modal its own view of the navigator. Going back from this screen closes the
 * modal, and the screen below stays open.
 */
export function ModalNavigation({ children }: { children: ReactNode }) {
  const source = useNavigationSource();
  const [own] = useState(() => insideModal(source));
  return <NavigationContext value={own}>{children}</NavigationContext>;
}

function insideModal({ get, subscribe }: NavigationSource): NavigationSource {
  const isShown = () => get().modalState?.visible === true;
  // a login screen that is opened from the modal closes the modal, and later goes back through this view
  const goBack: Navigator['goBack'] = (...options) =>
    isShown() ? get().dismissModal() : get().goBack(...options);
  return { get: () => ({ ...get(), goBack }), subscribe, isShown };
}
