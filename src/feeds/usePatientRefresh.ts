import { useCallback, useRef } from 'react';

/**
 * A refresh that the viewer has not asked for can move or remove entries. If the row has loaded further pages,
 * the refresh waits until the viewer has scrolled back to the row's start, so that no visible entries change.
 */
export function usePatientRefresh({
  reloadData,
  loadNext,
}: {
  reloadData: () => void;
  loadNext: () => void;
}) {
  const row = useRef({ isContinued: false, isAtStart: true, isDue: false }).current;
  const reload = useRef(reloadData);
  reload.current = reloadData;

  const refresh = useCallback(() => {
    row.isDue = row.isContinued && !row.isAtStart;
    if (!row.isDue) reloadData();
  }, [reloadData, row]);

  const loadNextData = useCallback(() => {
    row.isContinued = true;
    loadNext();
  }, [loadNext, row]);

  const onStartSeen = useCallback(
    (isSeen: boolean) => {
      row.isAtStart = isSeen;
      if (!isSeen || !row.isDue) return;
      row.isDue = false;
      reload.current();
    },
    [row],
  );
  return { refresh, loadNextData, onStartSeen };
}
