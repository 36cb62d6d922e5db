import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { host } from '../../host/host';
import { noteNewSight } from '../../host/secondPress';
import { useNavigation } from '../navigation/useNavigation';
import { isTV } from '../utils/platform';
import { useOpening } from '../utils/useOpening';
import type { HookCallback, HookScreenData } from './types';

interface Props {
  readonly screenData: HookScreenData;
  readonly focused?: boolean;
  readonly parentFocus?: object;
}

const NO_FOCUS = {};

/**
 * Shows a hook's screen. Every hook starts with a new screen, even if it has the same component. The back key
 * cancels the hook.
 */
export function HookRenderer({ screenData, focused, parentFocus }: Props) {
  const { callback, payload, hookPlugin } = screenData;
  const { Component, presentFullScreen } = hookPlugin.module;
  const { isNavBarVisible, hideNavBar, showNavBar } = useNavigation();

  const opening = useOpening(screenData);

  // the second press of a double press must reach neither this screen nor, when it closes, the one below
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for every screen that opens
  useLayoutEffect(() => {
    noteNewSight();
    return noteNewSight;
  }, [opening]);

  const answered = useRef<HookCallback>(undefined);
  const answer = useCallback<HookCallback>(
    (given) => {
      answered.current = callback;
      callback(given);
    },
    [callback],
  );

  // a layout effect adds this listener before the screen's own effects add theirs: the latest listener is
  // called first, so a web page in the screen can go back first
  useLayoutEffect(
    () =>
      host.backHandler.addListener(() => {
        // the hook has answered and its screen is closing: the key is meant for the next screen
        if (answered.current === callback) return false;
        answer({ success: false, payload });
        return true;
      }),
    [callback, answer, payload],
  );

  useEffect(() => {
    if (!isTV()) return;
    if (presentFullScreen) hideNavBar();
    return showNavBar;
  }, [presentFullScreen, hideNavBar, showNavBar]);

  if (!Component) return null;
  return (
    <Component
      key={opening}
      callback={answer}
      payload={payload}
      configuration={hookPlugin.configuration}
      hookPlugin={hookPlugin}
      focused={focused}
      parentFocus={isNavBarVisible ? parentFocus : NO_FOCUS}
    />
  );
}
