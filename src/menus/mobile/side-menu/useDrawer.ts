import { useEffect, useRef, useState } from 'react';
import { host } from '../../../host/host';
import type { MenuSignals } from '../../types';
import { createAnimationManager } from './createAnimationManager';

interface DrawerOptions extends Pick<MenuSignals, 'toggleMenu' | 'closeMenu' | 'openMenu'> {
  readonly isRTL: boolean;
}

/** The drawer opens, closes and toggles as the signals and the back key say. */
export function useDrawer({ isRTL, ...signals }: DrawerOptions) {
  const [animation] = useState(() => createAnimationManager(isRTL));
  const [isMenuVisible, setMenuVisible] = useState(false);
  const [isBackdropVisible, setBackdropVisible] = useState(false);
  const isAnimating = useRef(false);

  const open = () => {
    setMenuVisible(true);
    setBackdropVisible(true);
    animation.openMenu(() => {
      isAnimating.current = false;
    });
  };
  const close = () =>
    animation.closeMenu(() => {
      isAnimating.current = false;
      setMenuVisible(false);
      setBackdropVisible(false);
    });

  /** A toggle that comes while the drawer moves is dropped. */
  const toggle = () => {
    if (isAnimating.current) return;
    isAnimating.current = true;
    if (isMenuVisible) close();
    else open();
  };

  useSignal(signals.toggleMenu, toggle);
  useSignal(signals.closeMenu, () => isMenuVisible && close());
  useSignal(signals.openMenu, () => !isMenuVisible && open());

  // asked before the screens, which registered earlier: the press closes the drawer and nothing else
  const pressBack = useRef(toggle);
  useEffect(() => {
    pressBack.current = toggle;
  });
  useEffect(() => {
    if (!isMenuVisible) return;
    return host.backHandler.addListener(() => {
      pressBack.current();
      return true;
    });
  }, [isMenuVisible]);

  return { ...animation, isMenuVisible, isBackdropVisible, toggle, close };
}

/** Acts when the signal becomes another object; the one found at first counts as seen. */
function useSignal(signal: object, act: () => void): void {
  const seen = useRef(signal);
  useEffect(() => {
    if (seen.current === signal) return;
    seen.current = signal;
    act();
  });
}
