import { useCallback, useContext, useLayoutEffect, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useIsRTL } from '../../core/utils/localization';
import { hostPlatform } from '../../host/device/platform';
import { RowOffsetsContext } from '../../screens/river/RowOffsetsContext';

/** A row that was let go while it was out of sight comes back as far scrolled as the child left it. */
export function useKeptOffset(id: string) {
  const offsets = useContext(RowOffsetsContext);
  const list = useRef<Pick<FlatList, 'scrollToOffset'>>(null);
  const [firstOffset] = useState(() => offsets?.get(id) ?? 0);
  // mirrored pages scroll to offsets below zero, and tell them without their sign
  const direction = useIsRTL() && !hostPlatform.hasNativeLists ? -1 : 1;

  useLayoutEffect(() => {
    const offset = offsets?.get(id);
    if (offset) list.current?.scrollToOffset({ offset: offset * direction, animated: false });
  }, [id, offsets, direction]);

  const keepOffset = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      void offsets?.set(id, nativeEvent.contentOffset.x),
    [id, offsets],
  );
  return { list, firstOffset, keepOffset };
}
