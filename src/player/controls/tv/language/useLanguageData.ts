import { isEqual, pick } from 'es-toolkit';
import { useRef } from 'react';
import { playerManager } from '../../../core/playerManager';
import { usePlayerManager } from '../../../core/usePlayerManager';
import { LANGUAGE_FIELDS, type LanguageData } from './tracks';

/** The player's tracks and the selected ones. Returns the same object until one of them changes. */
export function useLanguageData(): LanguageData | undefined {
  const latest = useRef<LanguageData>(undefined);
  return usePlayerManager(() => {
    const state = playerManager.getState();
    const data = state && pick(state, LANGUAGE_FIELDS);
    if (!isEqual(latest.current, data)) latest.current = data;
    return latest.current;
  });
}
