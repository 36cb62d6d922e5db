import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { host } from '../../../host/host';
import type { MenuProps } from '../../types';
import { createAnimationManager } from './createAnimationManager';

type DrawerOptions = Pick<MenuProps, 'isRTL' | 'navigator' | 'toggleMenu' | 'closeMenu' | 'openMenu'>;

/** The drawer opens, closes and toggles as the signals and the back key say, and closes when something opens below it. */
export function useDrawer({ isRTL, navigator, ...signals }: DrawerOptions) {
  const [animation] = useState(() => createAnimationManager(isRTL));
  const [isMenuVisible, setMenuVisible] = useState(false);
  const [isBackdropVisible, setBackdropVisible] = useState(false);
  const isAnimating = useRef(false);
  const isClosing = useRef(false);

  const open = () => {
    setMenuVisible(true);
    setBackdropVisible(true);
    animation.openMenu(() => {
      isAnimating.current = false;
    });
  };
  /** A tapped row closes the drawer, and so does the screen that opens: the second of the two changes nothing. */
  const close = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    animation.closeMenu(() => {
      isClosing.current = false;
      isAnimating.current = false;
      setMenuVisible(false);
      setBackdropVisible(false);
    });
  };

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

  const { coverWithMenu } = navigator;
  const giveWay = useEffectEvent(close);
  useEffect(
    () => (isMenuVisible ? coverWithMenu(() => giveWay()) : undefined),
    [isMenuVisible, coverWithMenu],
  );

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
