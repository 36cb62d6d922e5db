import { isEqual } from 'es-toolkit';
import { memo } from 'react';
import { shallowEqual } from 'react-redux';
import type { FeedState } from '../../screens/river/types';
import { useCellClick } from '../../screens/river/useCellClick';
import { PressableCell, type PressableCellProps } from './PressableCell';

interface EntryCellProps extends Omit<PressableCellProps, 'onPress'> {
  readonly index?: number;
  readonly vettoPipesData: FeedState;
}

/**
 * A cell that opens its entry when it is pressed. A new page of the feed does not render the cell again,
 * because a press needs only the feed's title.
 */
export const EntryCell = memo(
  function EntryCell({ index, vettoPipesData, ...cell }: EntryCellProps) {
    const { item, component } = cell;
    const onPress = useCellClick({ item, index, component, vettoPipesData });
    // a plain call, because PressableCell has no hooks, and fewer components make long rows faster
    return PressableCell({ ...cell, onPress });
  },
  ({ vettoPipesData: oldFeed, style: oldStyle, ...old }, { vettoPipesData: feed, style, ...next }) =>
    oldFeed.data?.title === feed.data?.title && isEqual(oldStyle, style) && shallowEqual(old, next),
);
