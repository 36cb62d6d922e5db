import { createSharedContext } from './createSharedContext';

/** Setting a member to any new object toggles, closes or opens the side menu. */
export const MenuToggleContext = createSharedContext<Record<'toggleMenu' | 'closeMenu' | 'openMenu', object>>(
  {
    toggleMenu: {},
    closeMenu: {},
    openMenu: {},
  },
);
