import { useCallback, useContext, useLayoutEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useIsRTL } from '../../core/utils/localization';
import { hostPlatform } from '../../host/device/platform';
import { RowOffsetsContext } from '../../screens/river/rows/RowOffsetsContext';

/** Restores the scroll offset of a row, because rows are removed while they are out of view. */
export function useKeptOffset(id: string) {
  const offsets = useContext(RowOffsetsContext);
  const list = useRef<Pick<FlatList, 'scrollToOffset'>>(null);
  const [firstOffset] = useState(() => offsets?.get(id) ?? 0);
  // in browsers, right-to-left rows have negative scroll offsets
  const direction = useIsRTL() ? -1 : 1;

  useLayoutEffect(() => {
    // native lists start at `firstOffset` by themselves
    const offset = hostPlatform.hasNativeLists ? 0 : offsets?.get(id);
    if (offset) list.current?.scrollToOffset({ offset: offset * direction, animated: false });
  }, [id, offsets, direction]);

  const keepOffset = useCallback((fromStart: number) => void offsets?.set(id, fromStart), [id, offsets]);
  return { list, firstOffset, keepOffset };
}
