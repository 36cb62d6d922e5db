import { isEqual } from 'es-toolkit';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getNavigationType } from '../../core/navigation/navigations';
import { useNavigation, useNavigationValue } from '../../core/navigation/useNavigation';
import { useVettoHooksForEntry } from '../../core/navigation/useVettoHooksForEntry';
import { isMenuVisible } from '../../core/navigation/visibility';
import { useTheme } from '../../core/theme/ThemeManager';
import type { PipesEntry } from '../../core/types/feed';
import { orientationOf, useIsTablet } from '../../core/utils/dimensions';
import { platformSelect } from '../../core/utils/platform';
import { RisingView } from '../../host/motion/RisingView';
import { BufferAnimation } from './BufferAnimation';
import { HandlePlayable } from './HandlePlayable';
import { playerManager } from './playerManager';
import { useLateDrawing } from './useLateDrawing';
import { usePlayerManager } from './usePlayerManager';
import { useVideoModalConfiguration } from './useVideoModalConfiguration';

/** A menu that takes no room at the bottom of the screen. */
const SIDE_MENU = 'lumeno_side_menu';

const SPINNER_AFTER = 100;

/** The player's layer above the app's screens: over all of them, or a strip above the tab bar. */
export function VideoModal() {
  const navigator = useNavigation();
  const item = useNavigationValue(({ videoModalState }) => videoModalState.item);
  const mode = useNavigationValue(({ videoModalState }) => videoModalState.mode);
  const { minimised_height, modal_background_color } = useVideoModalConfiguration(item);
  const theme = useTheme();
  const window = useWindowDimensions();
  const tabBarHeight = useGetBottomTabBarHeight();
  const isReady = useIsReady(item);
  const isPhoneOnItsSide = !useIsTablet() && orientationOf(window) === 'landscape';

  useInitialPlayerState(item);

  const isMinimised = mode === 'MINIMIZED';
  const { activeRiver, currentRoute, screenData, isBottomBarVisible } = navigator;
  const hasTabs =
    isMenuVisible(currentRoute, screenData) &&
    isBottomBarVisible &&
    getNavigationType('menu', activeRiver?.navigations) !== SIDE_MENU;
  const place = isMinimised
    ? {
        height: minimised_height,
        bottom: hasTabs ? tabBarHeight : 0,
        paddingBottom: hasTabs ? 0 : tabBarHeight,
      }
    : { top: 0, bottom: 0 };
  /** Unknown until the first player has come. */
  const hasNoHeight = isMinimised && minimised_height === undefined;
  const backgroundColor = modal_background_color ?? (theme.status_background_color as string | undefined);

  return (
    <RisingView place={mode} style={[styles.layer, place, { backgroundColor }, hasNoHeight && styles.hidden]}>
      {isReady && !isMinimised && <UntilPlayerComes />}
      {isReady && item ? (
        <HandlePlayable
          isModal
          item={item}
          // no room for anything beside the film
          mode={mode === 'MAXIMIZED' && isPhoneOnItsSide ? 'FULLSCREEN' : mode}
          modalWidth={window.width}
          modalHeight={isMinimised ? minimised_height : window.height}
        />
      ) : null}
    </RisingView>
  );
}

/** Nothing at first: most players are there before the layer is painted. */
function UntilPlayerComes() {
  const isRegistered = usePlayerManager(playerManager.isRegistered);
  const isLate = useLateDrawing(SPINNER_AFTER);
  return isLate && !isRegistered && <BufferAnimation />;
}

/** Whether the entry's screen hooks have let it through. They may replace it, for instance by a signed copy. */
function useIsReady(item: PipesEntry | null): boolean {
  const { closeVideoModal, setVideoModalItem } = useNavigation();
  const [readyId, setReadyId] = useState<PipesEntry['id']>();

  useVettoHooksForEntry(item, {
    handleHookComplete: ({ payload }) => {
      if (!isEqual(payload, item)) setVideoModalItem(payload);
      setReadyId(item?.id);
    },
    handleHookError: closeVideoModal,
    handleHookCancel: closeVideoModal,
  });

  return item !== null && readyId === item.id;
}

function useInitialPlayerState(item: PipesEntry | null): void {
  const { fullscreenVideoModal, maximiseVideoModal, isVideoModalDocked } = useNavigation();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the entry that opens the modal asks
  useLayoutEffect(() => {
    // the child may have gone on while the player's code was on its way
    if (isVideoModalDocked()) return;
    if (item?.extensions?.initial_player_state === 'fullscreen') fullscreenVideoModal();
    else maximiseVideoModal();
  }, []);
}

function useGetBottomTabBarHeight(): number | undefined {
  const { bottom } = useSafeAreaInsets();
  return platformSelect({ ios: 49 + bottom, android: 56 });
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0 },
  hidden: { display: 'none' },
});
