import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { host } from '../../../host/host';
import type { MenuProps } from '../../types';
import { createAnimationManager } from './createAnimationManager';

type DrawerOptions = Pick<
  MenuProps,
  'isRTL' | 'navigator' | 'setContentCovered' | 'toggleMenu' | 'closeMenu' | 'openMenu'
>;

/** Opens and closes the drawer on menu signals and the back key. It also closes when a screen opens. */
export function useDrawer({ isRTL, navigator, setContentCovered, ...signals }: DrawerOptions) {
  const [animation] = useState(() => createAnimationManager(isRTL));
  const [isMenuVisible, setMenuVisible] = useState(false);
  const [isBackdropVisible, setBackdropVisible] = useState(false);
  const [isOpen, setOpen] = useState(false);
  const isAnimating = useRef(false);
  const isClosing = useRef(false);

  const open = () => {
    setMenuVisible(true);
    setBackdropVisible(true);
    animation.openMenu(() => {
      isAnimating.current = false;
      setOpen(true);
    });
  };
  /** A pressed menu item and the screen that it opens both close the drawer. The second call does nothing. */
  const close = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    setOpen(false);
    animation.closeMenu(() => {
      isClosing.current = false;
      isAnimating.current = false;
      setMenuVisible(false);
      setBackdropVisible(false);
    });
  };

  /** Does nothing while the drawer is moving. */
  const toggle = () => {
    if (isAnimating.current) return;
    isAnimating.current = true;
    if (isMenuVisible) close();
    else open();
  };

  useSignal(signals.toggleMenu, toggle);
  useSignal(signals.closeMenu, () => isMenuVisible && close());
  useSignal(signals.openMenu, () => !isMenuVisible && open());

  // only while the drawer stands still: the change would delay its first move, and a new screen must take touches
  // while the drawer still closes
  useLayoutEffect(() => {
    if (!isOpen) return;
    setContentCovered(true);
    return () => setContentCovered(false);
  }, [isOpen, setContentCovered]);

  const { addCover } = navigator;
  const giveWay = useEffectEvent(close);
  useEffect(() => (isMenuVisible ? addCover(() => giveWay()) : undefined), [isMenuVisible, addCover]);

  // the latest listener is called first: the back key closes the drawer and does not reach the screens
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

/** Calls `act` when the signal becomes another object. The object at the first render is ignored. */
function useSignal(signal: object, act: () => void): void {
  const seen = useRef(signal);
  useEffect(() => {
    if (seen.current === signal) return;
    seen.current = signal;
    act();
  });
}
