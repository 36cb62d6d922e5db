/*
 * Fills an empty group with a single cell for a made-up entry. The entry comes from useEmptyEntry,
 * the frame from the component's styles and the theme, and PressableCell draws the entry and takes
 * the press.
 */
import { View } from 'react-native';
import { mergeStyles } from '../../core/theme/configurationValues';
import { useTheme } from '../../core/theme/ThemeManager';
import { useLayoutConfiguration } from '../../core/theme/useConfiguration';
import type { UIComponentProps } from '../../screens/river/types';
import { useCellClick } from '../../screens/river/useCellClick';
import { wholeFrame } from '../common/frame';
import { PressableCell } from '../common/PressableCell';
import { useReportOnMount } from '../common/useReportOnMount';
import { manifest, NOT_SELECTABLE } from './manifest';
import { useEmptyEntry } from './useEmptyEntry';

/** Shows a cell with the message that the group has no entries. */
export function EmptyGroupComponent({ component, CellRenderer, onLoadFinished }: UIComponentProps) {
  const theme = useTheme();
  const { styles, rules } = useLayoutConfiguration(component, manifest);
  const item = useEmptyEntry(component);
  // There is no real feed behind this cell, so the click handler gets the made-up entry at index 0
  // and an empty feed.
  const onPress = useCellClick({ item, index: 0, component, vettoPipesData: NO_FEED });

  useReportOnMount(onLoadFinished);

  // The order matters: the later background replaces the one from wholeFrame, and falls back to
  // the app's background when the component has no colour of its own. With the width switch off,
  // the last spread adds nothing.
  const frame = {
    ...wholeFrame(mergeStyles(theme, styles)),
    backgroundColor: styles.component_background_color ?? theme.app_background_color,
    ...(styles.component_max_width_switch && centred(styles.component_max_width)),
  };
  // The cell ignores presses if the rule is off or if the entry type is still NOT_SELECTABLE.
  return (
    <View style={frame}>
      <PressableCell
        item={item}
        component={component}
        CellRenderer={CellRenderer}
        disabled={!rules.component_cells_selectable || item.type?.value === NOT_SELECTABLE}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * Stands outside the component so that each render passes the same object.
 */
const NO_FEED = {};

/**
 * With a greatest width of 600, the frame is 600 wide and centred in a parent of 1000, and fills a
 * parent of 400. Null sets no limit.
 */
const centred = (maxWidth: number | null | undefined) =>
  ({ width: '100%', maxWidth: maxWidth ?? undefined, alignSelf: 'center' }) as const;
