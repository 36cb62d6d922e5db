import { Easing } from 'react-native';
import { hostPlatform } from '../../../host/device/platform';
import { Animated } from '../../../host/motion/animated';

export const MENU_LIST_WIDTH = 270;
const DURATION = 500;

const BASE_ANIMATION_CONFIG = {
  duration: DURATION,
  easing: Easing.out(Easing.poly(5)),
  useNativeDriver: hostPlatform.hasNativeAnimations,
};

/** Animations that slide the drawer in from the start side of the layout, and darken the screen behind it. */
export function createAnimationManager(isRTL: boolean) {
  const closed = isRTL ? MENU_LIST_WIDTH : -MENU_LIST_WIDTH;
  const translateX = new Animated.Value(closed);
  const opacity = new Animated.Value(0);

  /** `done` is not called if another animation interrupts this one. */
  const moveTo = (offset: number, darkness: number) => (done: () => void) =>
    Animated.parallel([
      Animated.timing(translateX, { ...BASE_ANIMATION_CONFIG, toValue: offset }),
      Animated.timing(opacity, { ...BASE_ANIMATION_CONFIG, toValue: darkness }),
    ]).start(({ finished }) => finished && done());

  return { translateX, opacity, openMenu: moveTo(0, 1), closeMenu: moveTo(closed, 0) };
}
