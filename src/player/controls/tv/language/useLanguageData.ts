import { isEqual } from 'es-toolkit';
import { useRef } from 'react';
import { usePlayerManager } from '../../../core/usePlayerManager';
import { type LanguageData, readLanguageData } from '../../readLanguageData';

/** The player's tracks and the selected ones. Returns the same object until one of them changes. */
export function useLanguageData(): LanguageData | undefined {
  const latest = useRef<LanguageData>(undefined);
  return usePlayerManager(() => {
    const data = readLanguageData();
    if (!isEqual(latest.current, data)) latest.current = data;
    return latest.current;
  });
}
