import type { HookScreenData } from '../screenHooks/types';
import type { Interruption, ModalState } from './types';

/** A layer above the screens: an open menu, or the app-wide modal with a screen, a sheet or a hook. */
type Cover = 'menu' | 'screen' | 'sheet' | 'hook';

/**
 * The layers that each interruption closes. A navigation closes menus and screens, because they would hide
 * the new screen. Sheets and hooks close themselves. A menu handles the back key itself.
 */
const CLOSED_BY: Readonly<Record<Interruption, readonly Cover[]>> = {
  navigation: ['menu', 'screen'],
  link: ['menu', 'screen', 'sheet', 'hook'],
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

export const givesWay = (cover: Cover | undefined, interruption: Interruption): boolean =>
  cover !== undefined && CLOSED_BY[interruption].includes(cover);
