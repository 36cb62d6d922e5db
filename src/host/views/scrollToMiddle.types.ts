import type { FlatList } from 'react-native';

interface Target {
  readonly index: number;
  /** The width of the separators between the list's items. */
  readonly gutter: number;
  readonly animated: boolean;
}

/** Scrolls a horizontal list until the item is in its middle. */
export type ScrollToMiddle = (list: FlatList, target: Target) => void;
