import { pick } from 'es-toolkit';
import { playerManager } from '../core/playerManager';
import type { PlayerStateSnapshot } from '../core/types';

const LANGUAGE_FIELDS = [
  'subtitles',
  'audioTracks',
  'textTracks',
  'subtitlesLanguage',
  'audioTrackLanguage',
  'showNativeSubtitles',
  'subtitlesTrackTitle',
  'audioTrackTitle',
] as const satisfies readonly (keyof PlayerStateSnapshot)[];

/** The tracks of the playing film, and which of them the viewer has chosen. */
export type LanguageData = Pick<PlayerStateSnapshot, (typeof LANGUAGE_FIELDS)[number]>;

export function readLanguageData(): LanguageData | undefined {
  const state = playerManager.getState();
  return state && pick(state, LANGUAGE_FIELDS);
}
