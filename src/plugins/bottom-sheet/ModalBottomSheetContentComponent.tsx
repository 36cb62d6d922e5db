/*
 * Lays out the open sheet as one focusable list, with the header as its first row and the actions
 * after it. It also closes the sheet when the route changes.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { FocusableList } from '../../core/focus/FocusableList';
import { ActionButton } from './ActionButton';
import { ModalHeader } from './ModalHeader';
import type { SheetProps } from './types';

/** Shows the entry's title, and a row for each action. */
export function ModalBottomSheetContentComponent(props: SheetProps) {
  const { configuration, actionPlugins, entry, width, dismiss, currentRoute } = props;
  // The setter is left out on purpose of the comparison below: this state keeps the route of the
  // first render.
  const [openedOn] = useState(currentRoute);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the sheet closes only when another screen opens
  useEffect(() => {
    // On the first run both routes are equal, so opening the sheet does not dismiss it.
    if (currentRoute !== openedOn) dismiss();
  }, [currentRoute]);

  const room = {
    paddingTop: configuration.modal_bottom_sheet_padding_top,
    paddingBottom: configuration.modal_bottom_sheet_padding_bottom,
  };
  // The string 'header' marks the header's row, which puts the first action at index 1, where the
  // list starts.
  return (
    <View style={room}>
      <FocusableList
        data={['header', ...actionPlugins]}
        keyOf={(_, index) => String(index)}
        initialIndex={1}
        holdsElements
        renderItem={({ item: plugin }) =>
          typeof plugin === 'string' ? (
            <ModalHeader width={width} entry={entry} dismiss={dismiss} configuration={configuration} />
          ) : (
            <ActionButton plugin={plugin} entry={entry} configuration={configuration} width={width} />
          )
        }
      />
    </View>
  );
}
