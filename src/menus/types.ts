import type { NavigationProps } from '../core/navigation/navigations';
import type { Navigator } from '../core/navigation/types';
import type { NavItemRecord } from '../core/types/configuration';

/** A menu acts when a signal becomes another object; what the object holds means nothing. */
export interface MenuSignals {
  readonly toggleMenu: object;
  readonly openMenu: object;
  readonly closeMenu: object;
  readonly setToggleMenu: (signal: object) => void;
  readonly setOpenMenu: (signal: object) => void;
  readonly setCloseMenu: (signal: object) => void;
}

/** A screen without a navigation of the category leaves out what would be read from it. */
export interface NavBarProps extends Partial<NavigationProps>, MenuSignals {
  readonly navigator: Navigator;
}

export interface MenuProps extends NavBarProps {
  /** `window` holds the screen's full size. */
  readonly dimensions: { readonly window: { readonly width: number; readonly height: number } };
  /** Takes a style to lay around the screen's content: the room that the menu takes. */
  readonly setContentExtraStyle: (style: { readonly paddingBottom: number }) => void;
  readonly isRTL: boolean;
}

/** Props of a plugin that draws one item of the nav bar. */
export interface NavItemPluginProps {
  readonly navItem: NavItemRecord;
  readonly closeMenu: () => void;
  readonly sendOnNavItemClickEvent: (event: { item: NavItemRecord }) => void;
}
