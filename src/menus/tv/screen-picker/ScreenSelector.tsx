/*
 * Draws the names and slides the column so that the focused one stays in view. Each row stores its
 * layout in places under its index. When the focus moves, follow reads that place, and the track
 * slides to the offset from getColumnOffset. A press only reports the entry, and the new pick
 * comes back as selectedIndex.
 */
import { useCallback, useRef } from 'react';
import { View } from 'react-native';
import { keyOfEntry } from '../../../components/common/keyOfEntry';
import { FocusableList, type ListItem } from '../../../core/focus/FocusableList';
import type { PipesEntry } from '../../../core/types/feed';
import { SlidingView, type SlidingViewHandle } from '../../../host/motion/SlidingView';
import { getColumnOffset, ROOM_BELOW } from './getColumnOffset';
import type { ScreenPickerStyles } from './pickerStyles';
import { ScreenSelectorItem } from './ScreenSelectorItem';

interface Props {
  readonly entries: readonly PipesEntry[];
  readonly selectedIndex: number;
  readonly styles: ScreenPickerStyles;
  readonly onPick: (entry: PipesEntry, index: number) => void;
}

const SLIDE_DURATION = 300;

/** The column of screen names. A press picks a screen. When the focus returns, it goes to the picked name. */
export function ScreenSelector({ entries, selectedIndex, styles, onPick }: Props) {
  const track = useRef<SlidingViewHandle>(null);
  const places = useRef<{ y: number; height: number }[]>([]);

  const follow = ({ index }: ListItem<PipesEntry>) => {
    // A row without a layout yet leaves the column where it is. In a column 600 high with a gutter
    // of 30, a row 60 high that isn't the last may reach y 513 before the column moves: 0.95 *
    // 540. At y 600 the column slides by 87.
    const place = places.current[index];
    if (place) track.current?.slideTo(getColumnOffset(place, index === entries.length - 1, styles));
  };
  // selectedIndex must be a dependency, or the old name would stay marked after a pick. The index
  // in the id tells apart entries with equal ids.
  const drawItem = useCallback(
    ({ item, index, isFocused }: ListItem<PipesEntry> & { isFocused: boolean }) => (
      <View
        onLayout={({ nativeEvent }) => {
          places.current[index] = nativeEvent.layout;
        }}
      >
        <ScreenSelectorItem
          id={`PickerItem.${item.id}.${index}`}
          item={item}
          focused={isFocused}
          selected={index === selectedIndex}
          styles={styles}
        />
      </View>
    ),
    [selectedIndex, styles],
  );

  return (
    <SlidingView
      ref={track}
      duration={SLIDE_DURATION}
      style={{ gap: styles.gutter, paddingBottom: ROOM_BELOW }}
    >
      <FocusableList
        data={entries}
        keyOf={keyOfEntry}
        withStateMemory={false}
        initialIndex={selectedIndex}
        renderItem={drawItem}
        onListElementFocus={follow}
        onListElementPress={({ item, index }) => onPick(item, index)}
      />
    </SlidingView>
  );
}
