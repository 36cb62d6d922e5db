import type { HookScreenData } from '../screenHooks/types';
import type { Interruption, ModalState } from './types';

/** What may lie above the screens: a menu that a button has opened, or what the app-wide modal holds. */
type Cover = 'menu' | 'screen' | 'sheet' | 'hook';

/**
 * Sheets and hooks see to their own end while the user goes about the app; a menu or a screen would hide what it opened.
 * A menu answers the back key itself, before the screen below it can.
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

/** The hook that waits for its answer in the modal. */
export const hookIn = (modal: ModalState | null): HookScreenData | undefined =>
  coverOf(modal) === 'hook' ? ((modal?.props?.screenData ?? modal?.screen) as HookScreenData) : undefined;

export const givesWay = (cover: Cover | undefined, interruption: Interruption): boolean =>
  cover !== undefined && CLOSED_BY[interruption].includes(cover);
