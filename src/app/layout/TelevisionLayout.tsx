import { useEffect, useLayoutEffect, useRef } from 'react';
import { FocusableGroup } from '../../core/focus/Focusable';
import { focusManager } from '../../core/focus/focusManager';
import type { FocusNode } from '../../core/focus/focusNode';
import { ScreenNavigation } from '../../core/navigation/ScreenNavigation';
import { useNavigation } from '../../core/navigation/useNavigation';
import { HookScreens } from '../../core/screenHooks/HookScreens';
import { useStoreState } from '../../core/store/bindings';
import { useIsRTL } from '../../core/utils/localization';
import { claimMenuKey } from '../../host/device/menuKey';
import { useScreenMargins } from '../../screens/river/television/useScreenMargins';
// imported here because the first screen needs this module at once
import '../../screens/river/television/TelevisionComponentsMap';
import { OpeningSign } from './OpeningSign';
import { Screen } from './Screen';
import { TelevisionMenu } from './TelevisionMenu';
import { Transitioner } from './Transitioner';
import { usePreloadedScreens } from './usePreloadedScreens';

/** The layout for televisions: the screens, with the menu above them. */
export function TelevisionLayout() {
  usePreloadedScreens();
  const isReady = useStoreState((state) => state.appState.appReady);
  return (
    <>
      {isReady && <ScreensWithMenu />}
      <HookScreens />
    </>
  );
}

function ScreensWithMenu() {
  const { currentRoute, screenKey, screenData, previousAction, activeRiver, canGoBack, modalState } =
    useNavigation();
  const menu = useRef<FocusNode>(null);
  const screens = useRef<FocusNode>(null);
  const { top, bottom } = useScreenMargins();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the old screen loses the focus when a new one opens
  useLayoutEffect(() => focusManager.resetFocus(), [screenKey]);

  const isLeavingNext = !canGoBack() && activeRiver?.home === true && !modalState?.visible;
  useEffect(() => claimMenuKey(!isLeavingNext), [isLeavingNext]);

  return (
    <>
      <FocusableGroup ref={screens} preferredFocus nextFocusUp={menu}>
        <Transitioner action={previousAction} isRTL={useIsRTL()} slides={false}>
          <ScreenNavigation key={screenKey} screenKey={screenKey}>
            {/* while the old and the new screen are both mounted, the new screen gets the focus */}
            <FocusableGroup preferredFocus>
              <Screen
                pathname={currentRoute}
                screenData={screenData}
                style={{ paddingTop: top, paddingBottom: bottom }}
              />
            </FocusableGroup>
          </ScreenNavigation>
        </Transitioner>
      </FocusableGroup>
      <OpeningSign />
      <TelevisionMenu ref={menu} screens={screens} />
    </>
  );
}
