/*
 * Draws the component that a hook's plugin supplies and gives it the callback with which the hook
 * reports its result. On televisions it also hides the nav bar for a full-screen hook and shows it
 * again afterwards.
 */
import { useCallback, useEffect } from 'react';
import { useBackHandler } from '../navigation/useBackHandler';
import { useNavigation } from '../navigation/useNavigation';
import { isTV } from '../utils/platform';
import type { HookScreenData } from './types';

interface Props {
  readonly screenData: HookScreenData;
  readonly focused?: boolean;
  readonly parentFocus?: object;
}

/**
 * One shared object, so the prop keeps its identity between renders.
 */
const NO_FOCUS = {};

/** A hook's screen. The back key cancels the hook. */
export function HookRenderer({ screenData, focused, parentFocus }: Props) {
  const { callback, payload, hookPlugin } = screenData;
  const { Component, presentFullScreen } = hookPlugin.module;
  const { isNavBarVisible, hideNavBar, showNavBar } = useNavigation();

  useBackHandler(
    useCallback(() => {
      // The payload is handed back unchanged.
      callback({ success: false, payload });
      return true;
    }, [callback, payload]),
  );

  useEffect(() => {
    if (!isTV()) return;
    if (presentFullScreen) hideNavBar();
    // As the cleanup, this runs on unmounting, even if the bar was not hidden here.
    return showNavBar;
  }, [presentFullScreen, hideNavBar, showNavBar]);

  if (!Component) return null;
  return (
    <Component
      callback={callback}
      payload={payload}
      configuration={hookPlugin.configuration}
      hookPlugin={hookPlugin}
      focused={focused}
      parentFocus={isNavBarVisible ? parentFocus : NO_FOCUS}
    />
  );
}
