import type { ComponentType } from 'react';
import type { FocusNeighbours } from '../core/focus/focusNode';
import type { NavigationProps } from '../core/navigation/navigations';
import type { Navigator } from '../core/navigation/types';
import type { NavItemRecord, Section } from '../core/types/configuration';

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
  /** The menu beside the screen: one that a button opens, or one that always stands there. */
  readonly menu?: 'drawer' | 'bar';
}

export interface MenuProps extends NavBarProps {
  /** `window` holds the screen's full size. */
  readonly dimensions: { readonly window: { readonly width: number; readonly height: number } };
  /** Takes a style to lay around the screen's content: the room that the menu takes. */
  readonly setContentExtraStyle: (style: { readonly paddingBottom: number }) => void;
  readonly isRTL: boolean;
}

/** A menu without that mark opens on the signals. */
export type MenuComponent = ComponentType<MenuProps> & { readonly isAlwaysOpen?: boolean };

/** What a television's menu is given. Keys reach it from the screen below as soon as it holds something to focus. */
export interface TelevisionMenuProps {
  readonly isVisible: boolean;
  /** Whether the remote control's focus lies within the menu. */
  readonly focused: boolean;
  readonly parentFocus: Pick<FocusNeighbours, 'nextFocusUp' | 'nextFocusDown'>;
  readonly navigationProps?: NavigationProps;
  readonly styles?: Section;
}

/** Props of a plugin that draws one item of the nav bar. */
export interface NavItemPluginProps {
  readonly navItem: NavItemRecord;
  readonly closeMenu: () => void;
  readonly sendOnNavItemClickEvent: (event: { item: NavItemRecord }) => void;
}
