import type { HookScreenData } from '../screenHooks/types';
import type { Interruption, ModalState, Navigator } from './types';

/** A layer above the screens: added with `addCover`, or the app-wide modal with a screen, a sheet or a hook. */
type Cover = 'added' | 'screen' | 'sheet' | 'hook';

/**
 * The layers that each interruption closes. A navigation closes the layers that would hide the new screen. Sheets
 * and hooks in the app-wide modal close themselves. Added covers handle the back key themselves.
 */
const CLOSED_BY: Readonly<Record<Interruption, readonly Cover[]>> = {
  navigation: ['added', 'screen'],
  link: ['added', 'screen', 'sheet', 'hook'],
  back: ['screen', 'sheet', 'hook'],
};

export function coverOf(modal: ModalState | null): Cover | undefined {
  if (!modal?.visible || !modal.screen) return undefined;
  if ('ModalBottomSheetContent' in modal.screen) return 'sheet';
  return modal.props?.screenType === 'hooks' ? 'hook' : 'screen';
}

/** The hook that is shown in the app-wide modal and waits for the user's answer. */
export const hookIn = (modal: ModalState | null): HookScreenData | undefined =>
  coverOf(modal) === 'hook' ? ((modal?.props?.screenData ?? modal?.screen) as HookScreenData) : undefined;

/** Whether a film covers the screens. A docked film leaves them visible. */
export const isCoveredByFilm = ({ videoModalState: { visible, mode } }: Navigator): boolean =>
  visible && mode !== 'MINIMIZED';

export const givesWay = (cover: Cover | undefined, interruption: Interruption): boolean =>
  cover !== undefined && CLOSED_BY[interruption].includes(cover);
