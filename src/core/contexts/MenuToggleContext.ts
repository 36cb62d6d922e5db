import { createSharedContext } from './createSharedContext';

/** Signals to the side menu: each new record asks it to toggle, close or open; what the record holds is not read. */
export const MenuToggleContext = createSharedContext<Record<'toggleMenu' | 'closeMenu' | 'openMenu', object>>(
  {
    toggleMenu: {},
    closeMenu: {},
    openMenu: {},
  },
);
