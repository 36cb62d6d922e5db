/*
 * Looks up one river in the store by its id, and gives undefined while the id is absent or
 * unknown.
 */
import { useEffect } from 'react';
import { useStoreState } from '../../core/store/bindings';
import type { RiverRecord } from '../../core/types/configuration';
import { utilsLogger } from '../../core/utils/logger';

const logger = utilsLogger.addSubsystem('useScreenData');

/** Returns a screen's record from the layout. */
export function useScreenData(screenId: string | undefined): RiverRecord | undefined {
  // The effect depends on the id, so a re-render with the id still missing does not log the
  // warning again.
  useEffect(() => {
    if (screenId) return;
    logger.warning({
      message:
        'Missing screenId parameter. Provide screen id or use useCurrentScreenData hook to retrieve screenData of the currently displayed screen.',
      data: { screenId },
    });
  }, [screenId]);
  return useStoreState(({ rivers }) => (screenId ? rivers[screenId] : undefined));
}
