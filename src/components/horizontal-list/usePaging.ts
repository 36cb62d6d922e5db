import { useState } from 'react';
import type { ViewToken } from 'react-native';
import type { UIComponentProps } from '../../screens/river/types';

/**
 * Returns the props with which a `FlatList` loads the feed's next page when its end comes near, and again if
 * the new page does not fill the window. A page that failed is not requested again at every scroll event.
 */
export function usePaging({
  loadNextData,
  onStartSeen,
}: Pick<UIComponentProps, 'loadNextData' | 'onStartSeen'>) {
  // `FlatList` throws an error if this function changes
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
