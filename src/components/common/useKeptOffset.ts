import { useCallback, useContext, useLayoutEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useIsRTL } from '../../core/utils/localization';
import { hostPlatform } from '../../host/device/platform';
import { RowOffsetsContext } from '../../screens/river/rows/RowOffsetsContext';

/** A row that was let go while it was out of sight comes back as far scrolled as the child left it. */
export function useKeptOffset(id: string) {
  const offsets = useContext(RowOffsetsContext);
  const list = useRef<Pick<FlatList, 'scrollToOffset'>>(null);
  const [firstOffset] = useState(() => offsets?.get(id) ?? 0);
  // mirrored pages scroll to offsets below zero
  const direction = useIsRTL() ? -1 : 1;

  useLayoutEffect(() => {
    // native lists begin there by themselves
    const offset = hostPlatform.hasNativeLists ? 0 : offsets?.get(id);
    if (offset) list.current?.scrollToOffset({ offset: offset * direction, animated: false });
  }, [id, offsets, direction]);

  const keepOffset = useCallback((fromStart: number) => void offsets?.set(id, fromStart), [id, offsets]);
  return { list, firstOffset, keepOffset };
}
