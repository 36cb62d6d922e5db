import { useState } from 'react';
import type { ViewToken } from 'react-native';
import type { UIComponentProps } from '../../screens/river/types';

/**
 * What a list needs to continue its feed as its end comes near. The list asks once each time it gets there, and again
 * when a page leaves room in the window: one that failed isn't asked for at every move of the finger.
 */
export function usePaging({
  loadNextData,
  onStartSeen,
}: Pick<UIComponentProps, 'loadNextData' | 'onStartSeen'>) {
  // lists refuse another function later on
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken[] }) =>
        onStartSeen?.(viewableItems.some(({ index }) => index === 0)),
  );
  return {
    onEndReached: loadNextData,
    onEndReachedThreshold: 0.2,
    onViewableItemsChanged,
    viewabilityConfig: ANY_PART,
  };
}

const ANY_PART = { itemVisiblePercentThreshold: 1 };
