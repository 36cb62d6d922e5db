import type { ReactElement, Ref } from 'react';
import type { FlatList, FlatListProps } from 'react-native';
import type { PipesEntry } from '../../core/types/feed';
import type { UIComponentProps } from '../../screens/river/types';

type ScrollerProps =
  | 'contentContainerStyle'
  | 'decelerationRate'
  | 'onMomentumScrollEnd'
  | 'onScroll'
  | 'snapToAlignment'
  | 'snapToInterval'
  | 'style';

export interface CellRowProps
  extends Pick<FlatListProps<PipesEntry>, ScrollerProps>,
    Pick<UIComponentProps, 'loadNextData' | 'onStartSeen'> {
  readonly ref?: Ref<Pick<FlatList, 'scrollToOffset'>>;
  readonly entries: readonly PipesEntry[];
  readonly renderCell: (entry: PipesEntry, key?: string) => ReactElement;
  readonly cellWidth: number;
  readonly gutterWidth: number;
  /** How far the row is scrolled when it is first rendered. */
  readonly firstOffset: number;
  /** How many cells fit into the window. */
  readonly cellsInView: number;
}
