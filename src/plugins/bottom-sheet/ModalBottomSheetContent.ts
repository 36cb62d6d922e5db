/*
 * Loads the sheet's content through a dynamic import and wraps it in measuredFirst before it is
 * drawn.
 */
import { whenDrawn } from '../../core/late/whenDrawn';
import { measuredFirst } from '../../menus/modal/measuredFirst';

export const ModalBottomSheetContent = whenDrawn(async () =>
  measuredFirst((await import('./ModalBottomSheetContentComponent')).ModalBottomSheetContentComponent),
);
