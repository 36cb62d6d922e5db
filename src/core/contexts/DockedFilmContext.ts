import { createSharedContext } from './createSharedContext';

/** The height that the docked film covers at the bottom of the current screen. Without a docked film it is 0. */
export const DockedFilmContext = createSharedContext({ dockedHeight: 0 });
