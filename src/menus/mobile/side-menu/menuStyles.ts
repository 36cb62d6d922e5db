/*
 * Builds the drawer's styles from its size, its top margin and the configured background colour.
 * The container clips what lies outside its height.
 */
import type { ViewStyle } from 'react-native';
import { readColour } from '../../../core/theme/configurationValues';
import type { Section } from '../../../core/types/configuration';
import { MENU_LIST_WIDTH } from './createAnimationManager';

const BACKDROP_COLOR = 'rgba(0,0,0,0.5)';

interface DrawerSize {
  readonly width: number;
  readonly height: number;
  readonly topMargin: number;
}

export function getMenuStyle({ width, height, topMargin, styles = {} }: DrawerSize & { styles?: Section }) {
  // The backdrop is a square of the longer side, so it still covers the drawer's area when the
  // screen turns: 400 by 800 gives 800 by 800.
  const side = Math.max(width, height);
  return {
    container: { position: 'absolute', marginTop: topMargin, left: 0, height, overflow: 'hidden' },
    backDrop: {
      position: 'absolute',
      left: 0,
      width: side,
      height: side,
      backgroundColor: BACKDROP_COLOR,
    },
    menuContainer: { width: MENU_LIST_WIDTH, height },
    menuItemsContainer: { flex: 1, backgroundColor: readColour(styles.side_menu_background_color) },
  } satisfies Record<string, ViewStyle>;
}
