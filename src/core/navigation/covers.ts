import type { HookScreenData } from '../hooks/types';
import type { Interruption, ModalState } from './types';

/** What may lie in the app-wide modal, above the screens. */
type Cover = 'screen' | 'sheet' | 'hook';

/** Sheets and hooks see to their own end while the user goes about the app; a screen would hide what it opened. */
const CLOSED_BY: Readonly<Record<Interruption, readonly Cover[]>> = {
  navigation: ['screen'],
  link: ['screen', 'sheet', 'hook'],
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

export function givesWay(modal: ModalState | null, interruption: Interruption): boolean {
  const cover = coverOf(modal);
  return cover !== undefined && CLOSED_BY[interruption].includes(cover);
}
