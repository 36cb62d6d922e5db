import type { NavItemRecord, RiverRecord, Section } from '../core/types/configuration';

/** What the layout reads for one category from the active screen's navigations. */
export interface NavigationProps {
  /** The active screen's id. */
  readonly selected?: string;
  readonly title?: string;
  readonly home?: RiverRecord['home'];
  readonly styles?: Section;
  readonly assets?: Section;
  readonly nav_items?: readonly NavItemRecord[];
  readonly rules?: Section;
}

/** A menu acts when a signal becomes another object; what the object holds means nothing. */
export interface MenuSignals {
  readonly toggleMenu: object;
  readonly openMenu: object;
  readonly closeMenu: object;
  readonly setToggleMenu: (signal: object) => void;
  readonly setOpenMenu: (signal: object) => void;
  readonly setCloseMenu: (signal: object) => void;
}

export interface NavBarProps extends NavigationProps, MenuSignals {
  readonly navigator: object;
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
