import type { ComponentType } from 'react';
import type { FocusNeighbours } from '../core/focus/focusNode';
import type { NavigationProps } from '../core/navigation/navigations';
import type { Navigator } from '../core/navigation/types';
import type { NavItemRecord, Section } from '../core/types/configuration';

/** Signals for a menu. To send a signal, set it to a new object. The content of the object is ignored. */
export interface MenuSignals {
  readonly toggleMenu: object;
  readonly openMenu: object;
  readonly closeMenu: object;
  readonly setToggleMenu: (signal: object) => void;
  readonly setOpenMenu: (signal: object) => void;
  readonly setCloseMenu: (signal: object) => void;
}

/** Props of a nav bar or a menu. The navigation props are missing if the layout has none for the screen. */
export interface NavBarProps extends Partial<NavigationProps>, MenuSignals {
  readonly navigator: Navigator;
  /** The kind of menu beside the screen: a drawer that a button opens, or a bar that is always visible. */
  readonly menu?: 'drawer' | 'bar';
}

export interface MenuProps extends NavBarProps {
  /** `window` holds the screen's full size. */
  readonly dimensions: { readonly window: { readonly width: number; readonly height: number } };
  /** Sets the padding of the screen's content, so that the menu does not cover the content. */
  readonly setContentExtraStyle: (style: { readonly paddingBottom: number }) => void;
  /** While the menu covers the screen's content, touches and keys do not reach the content. */
  readonly setContentCovered: (isCovered: boolean) => void;
  readonly isRTL: boolean;
}

/** A menu. Without `isAlwaysOpen`, it is opened by signals. */
export type MenuComponent = ComponentType<MenuProps> & { readonly isAlwaysOpen?: boolean };

/** Props of a television's menu. Arrow keys lead from the screen to a menu with a focusable element. */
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
