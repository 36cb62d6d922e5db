/*
 * Joins the column of names to the screen of the picked name on a television. useShownEntry holds
 * the picked entry and its index, and useInnerScreen supplies the screen's id and whether it is
 * allowed. A press in ScreenSelector goes to open together with a callback that changes the pick,
 * and ScreenContainer then renders the new entry.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusableGroup } from '../../../core/focus/Focusable';
import { useScreenMargins } from '../../../screens/river/television/useScreenMargins';
import type { UIComponentProps } from '../../../screens/river/types';
import { useInnerScreen, withInnerHooks } from '../../../screens/river/useInnerScreen';
import { useShownEntry } from '../../../screens/river/useShownEntry';
import { getPickerStyles } from './pickerStyles';
import { ScreenContainer } from './ScreenContainer';
import { ScreenSelector } from './ScreenSelector';

/** A column with the names of screens, and the picked screen beside it. */
export const ScreenPicker = withInnerHooks(({ component, vettoPipesData }: UIComponentProps) => {
  // The styles keep their identity until the component's styles change. ScreenSelector's drawItem
  // and the memoized items rely on that to avoid needless renders.
  const styles = useMemo(() => getPickerStyles(component.styles), [component.styles]);
  const picked = useShownEntry(vettoPipesData.data?.entry);
  const { entries } = picked;
  // without entries, the screen of `target` is shown
  const shown = picked.entry ?? (entries && NO_ENTRY);
  const { screenId, isAllowed, open } = useInnerScreen(shown, component.data?.target);
  const { top } = useScreenMargins();
  // An empty list passes this check, so the screen of the target can still appear beside an empty
  // column.
  if (!entries) return null;

  // The column is positioned absolutely and takes no room, so the container is padded by x +
  // width: 100 and 400 start the screen at 500. A press on the name already picked hands open no
  // callback, so the pick is not set again.
  const { x, y, width, height } = styles;
  return (
    <FocusableGroup horizontal>
      <View style={[layout.container, { paddingStart: x + width }]}>
        <FocusableGroup>
          <View testID="screen_selector" style={[layout.picker, { top: y - top, start: x, width, height }]}>
            <ScreenSelector
              entries={entries}
              selectedIndex={picked.index}
              styles={styles}
              onPick={(entry, index) =>
                open(entry, index === picked.index ? undefined : () => picked.show(entry, index))
              }
            />
          </View>
        </FocusableGroup>
        <FocusableGroup>
          <View testID="screen_container" style={layout.screen}>
            {isAllowed ? (
              <ScreenContainer
                entry={picked.entry}
                screenId={screenId}
                groupId={`ScreenPickerContainer.${component.id}.ScreenContainer`}
              />
            ) : null}
          </View>
        </FocusableGroup>
      </View>
    </FocusableGroup>
  );
});

/**
 * A single object, so that useInnerScreen gets the same reference at each render.
 */
const NO_ENTRY = {};

const layout = StyleSheet.create({
  container: { flex: 1 },
  picker: { position: 'absolute', overflow: 'hidden' },
  screen: { flex: 1 },
});
