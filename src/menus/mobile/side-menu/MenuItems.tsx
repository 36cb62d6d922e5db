/*
 * Renders the rows of the side menu in a scroll view and hands a pressed item to onItemSelected.
 * Colours and fonts come from the navigation's styles, with separate keys for the row of the
 * current screen. Rendering is held back by visibility alone: a hidden menu keeps its last output,
 * and a visible one renders whenever its parent does.
 */
import { memo, useContext } from 'react';
import { ScrollView, StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { DockedFilmContext } from '../../../core/contexts/DockedFilmContext';
import { readColour } from '../../../core/theme/configurationValues';
import type { NavItemRecord, Section } from '../../../core/types/configuration';
import { getLocalizations } from '../../../core/utils/localization';
import { toNumber } from '../../../core/utils/numbers';
import { platformSelect } from '../../../core/utils/platform';
import { Picture } from '../../../host/views/Picture';

interface Props {
  /** The navigation's styles. */
  readonly styleAssets?: Section;
  readonly assets?: Section;
  readonly items: readonly NavItemRecord[];
  readonly onItemSelected: (item: NavItemRecord) => void;
  /** The id of the current screen. */
  readonly selected?: string;
  /** While the menu is hidden, its items are not rendered again when the app's screen changes. */
  readonly hidden: boolean;
}

const TEXT_COLOUR = '#FFFFFFFF';
const SELECTED_TEXT_COLOUR = '#888888';
const FONT_PREFIX = platformSelect({ ios: 'ios_cell', android: 'android_cell' });

/**
 * The comparison at the end ignores the old props and returns next.hidden, where true means that
 * the last output is kept. New items, styles or a new selection therefore wait until the menu is
 * shown, and then arrive together. The first render is not held back, so the list can be drawn
 * while hidden, and a change of DockedFilmContext still gets through, because memo does not stop
 * context updates.
 */
export const MenuItems = memo(
  function MenuItems(props: Props) {
    const { styleAssets = {}, assets = {}, items, onItemSelected, selected } = props;
    // Becomes padding below the rows, so that the last one can be scrolled up by this height.
    const { dockedHeight } = useContext(DockedFilmContext);
    // Without this asset the selected row is marked by its styles alone.
    const arrow = assets.side_menu_arrow as string | undefined;

    const renderRow = (item: NavItemRecord) => {
      // The target is compared, not the item's own id, because `selected` holds the id of a
      // screen.
      const isSelected = item.data?.target === selected;
      const icon = item.assets?.icon as string | undefined;
      return (
        <TouchableHighlight
          key={item.id}
          underlayColor="rgba(0,0,0,0.2)"
          onPress={() => onItemSelected(item)}
          testID={item.id}
          aria-label={labelOf(item)}
        >
          <View style={[layout.row, rowStyle(styleAssets, isSelected)]}>
            {icon ? (
              <Picture uri={icon} style={layout.icon} fadeDuration={0} />
            ) : (
              <View style={layout.icon} />
            )}
            <Text style={[layout.label, labelStyle(styleAssets, isSelected)]} numberOfLines={1}>
              {labelOf(item)}
            </Text>
            {isSelected && arrow ? (
              <View style={layout.marker}>
                <Picture uri={arrow} style={layout.arrow} fadeDuration={0} />
              </View>
            ) : null}
          </View>
        </TouchableHighlight>
      );
    };

    return (
      <ScrollView contentContainerStyle={{ paddingBottom: dockedHeight }}>{items.map(renderRow)}</ScrollView>
    );
  },
  (_, next) => next.hidden,
);

/**
 * An absent or empty localized label falls back to the title. The same text is both drawn and used
 * as the aria-label.
 */
const labelOf = ({ localizations, title }: NavItemRecord) =>
  getLocalizations({ localizations })?.localized_label || title;

/**
 * Only the background depends on the selection. The border colours belong to the widths set in
 * layout.row.
 */
const rowStyle = (styles: Section, isSelected: boolean) => ({
  backgroundColor: readColour(
    styles[isSelected ? 'cell_selected_background_color' : 'cell_background_color'],
  ),
  borderRightColor: readColour(styles.side_menu_right_border_color),
  borderBottomColor: readColour(styles.cell_separator_color),
  marginBottom: toNumber(styles.cell_separator_margin) ?? 0,
});

function labelStyle(styles: Section, isSelected: boolean) {
  // With the prefix 'ios_cell', the selected row reads ios_cell_selected_font_size and
  // ios_cell_selected_font_family, and the other rows read ios_cell_font_size and
  // ios_cell_font_family.
  const font = FONT_PREFIX && `${FONT_PREFIX}${isSelected ? '_selected' : ''}_font`;
  // Colours fall back to the constants above, while a missing size or family stays undefined and
  // leaves the text's default in place.
  return {
    color: isSelected
      ? (readColour(styles.cell_selected_text_color) ?? SELECTED_TEXT_COLOUR)
      : (readColour(styles.cell_text_color) ?? TEXT_COLOUR),
    fontSize: toNumber(styles[`${font}_size`]) ?? undefined,
    fontFamily: (styles[`${font}_family`] as string | undefined) || undefined,
  };
}

/**
 * layout.icon also sizes the blank view of a row without an icon, so the labels line up. A long
 * label shrinks to leave room for the arrow, and the marker grows to push the arrow to the far end
 * of the row.
 */
const layout = StyleSheet.create({
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    borderRightWidth: 1,
    borderBottomWidth: 0.5,
  },
  icon: { width: 44, height: 44 },
  label: { flexShrink: 1, paddingHorizontal: 9, paddingBottom: 3 },
  marker: { flexGrow: 1, alignItems: 'flex-end', justifyContent: 'center', paddingRight: 16 },
  arrow: { width: 16, height: 16 },
});
