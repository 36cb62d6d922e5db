/*
 * Subtracts the heights of the visible app bars, fixed per platform, from the frame height.
 */
import { platformSelect } from '../../../../core/utils/platform';
import type { General } from '../contexts';

const TAB_BAR = platformSelect({ ios: 49, android: 56, default: 0 });
const APP_BAR = platformSelect({ ios: 44, android: 56, default: 0 });

/** Returns the height that the app's bars leave for the page. */
export function maximumHeight(
  frameHeight: number,
  general: Pick<General, 'hide_app_nav_bar' | 'allow_screen_plugin_presentation'>,
  hasTabs: boolean,
): number {
  if (general.allow_screen_plugin_presentation) return frameHeight;
  // On iOS, a frame of 800 with tabs and app bar leaves 800 - 49 - 44 = 707.
  return frameHeight - (hasTabs ? TAB_BAR : 0) - (general.hide_app_nav_bar ? 0 : APP_BAR);
}
