import { isEqual } from 'es-toolkit';
import { useContext, useLayoutEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DockedFilmContext } from '../../core/contexts/DockedFilmContext';
import { useBackHandler } from '../../core/navigation/useBackHandler';
import { useNavigation, useNavigationValue } from '../../core/navigation/useNavigation';
import { useVettoHooksForEntry } from '../../core/navigation/useVettoHooksForEntry';
import { isTabBarVisible } from '../../core/navigation/visibility';
import { VettoHookModalContext } from '../../core/screenHooks/VettoHookModalContext';
import { useTheme } from '../../core/theme/ThemeManager';
import type { PipesEntry } from '../../core/types/feed';
import { orientationOf } from '../../core/utils/deviceShape';
import { useIsTablet } from '../../core/utils/dimensions';
import { platformSelect } from '../../core/utils/platform';
import { EntryProvider } from '../../feeds/contexts/EntryProvider';
import { MovingView } from '../../host/motion/MovingView';
import { HandlePlayable } from '../views';
import { BufferAnimation } from './BufferAnimation';
import { playerManager } from './playerManager';
import { useFilmRoute } from './useFilmScreen';
import { useVideoModalConfiguration } from './useVideoModalConfiguration';

/** The player slides up and fades in, when it opens and when it changes between screen and strip. */
const RISE = { y: [24, 0], opacity: [0, 1], duration: 220, curve: [0, 0, 0.58, 1] } as const;

/**
 * The player's layer above the app's screens: full size, or a strip above the tab bar. It appears as soon as
 * the viewer taps an entry, before the player has loaded. Until then this layer keeps touches from the
 * screens below, and Back closes it.
 */
export function VideoModal() {
  const navigator = useNavigation();
  const item = useNavigationValue(({ videoModalState }) => videoModalState.item);
  const mode = useNavigationValue(({ videoModalState }) => videoModalState.mode);
  const { minimised_height, modal_background_color } = useVideoModalConfiguration();
  const theme = useTheme();
  const window = useWindowDimensions();
  const tabBarHeight = useGetBottomTabBarHeight();
  const isReady = useIsReady(item);
  const hooks = useContext(VettoHookModalContext);
  const isPhoneOnItsSide = !useIsTablet() && orientationOf(window) === 'landscape';

  const isMinimised = mode === 'MINIMIZED';

  useBackHandler(() => {
    if (isMinimised || playerManager.isRegistered()) return false;
    navigator.closeVideoModal();
    return true;
  });

  const hasTabs = isTabBarVisible(navigator);
  const paddingBottom = hasTabs ? 0 : tabBarHeight;
  const place = isMinimised
    ? { height: minimised_height, bottom: hasTabs ? tabBarHeight : 0, paddingBottom }
    : { top: 0, bottom: 0 };
  /** The strip's height is unknown until the first player has loaded. */
  const hasNoHeight = isMinimised && minimised_height === undefined;
  // the strip is at least as high as its padding
  useDockedHeight(isMinimised && minimised_height ? Math.max(minimised_height, paddingBottom ?? 0) : 0);
  const backgroundColor =
    modal_background_color ?? ((theme.status_background_color ?? theme.app_background_color) as string);

  return (
    <MovingView
      motion={RISE}
      place={isMinimised ? 'strip' : 'screen'}
      style={[styles.layer, place, { backgroundColor }, hasNoHeight && styles.hidden]}
    >
      {isReady && item ? (
        <EntryProvider entry={item}>
          <HandlePlayable
            isModal
            item={item}
            // a phone in landscape has no room for anything but the film
            mode={mode === 'MAXIMIZED' && isPhoneOnItsSide ? 'FULLSCREEN' : mode}
            modalWidth={window.width}
            modalHeight={isMinimised ? minimised_height : window.height}
          />
        </EntryProvider>
      ) : (
        !hooks.state.hasFailed && <BufferAnimation />
      )}
    </MovingView>
  );
}

/**
 * Whether the entry's screen hooks have finished. A hook may replace the entry, for example with a copy that
 * has a signed address.
 */
function useIsReady(item: PipesEntry | null): boolean {
  const { closeVideoModal, setVideoModalItem } = useNavigation();
  // a record around the id, because an entry without an id must wait for its hooks, too
  const [ready, setReady] = useState<{ readonly id: PipesEntry['id'] }>();

  const handlers = {
    handleHookComplete: ({ payload }: { payload: PipesEntry }) => {
      if (!isEqual(payload, item)) setVideoModalItem(payload);
      setReady({ id: item?.id });
    },
    handleHookError: closeVideoModal,
    handleHookCancel: closeVideoModal,
  };
  useVettoHooksForEntry(item, handlers, useFilmRoute(true));

  return item !== null && ready !== undefined && ready.id === item.id;
}

/** Tells the screens how much of them the docked film covers. */
function useDockedHeight(height: number): void {
  const { setDockedHeight } = DockedFilmContext.useSource().get();

  useLayoutEffect(() => {
    setDockedHeight(height);
    return () => setDockedHeight(0);
  }, [height, setDockedHeight]);
}

function useGetBottomTabBarHeight(): number | undefined {
  const { bottom } = useSafeAreaInsets();
  return platformSelect({ ios: 49 + bottom, android: 56 });
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0 },
  hidden: { display: 'none' },
});
