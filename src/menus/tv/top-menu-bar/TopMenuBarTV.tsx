/*
 * Puts the whole bar together. The settings are read once per styles object, the navigation items
 * are split into sections, and a horizontal list draws the sections side by side. The middle
 * section shows the menu on the first level, and the title and summary of the screen when the user
 * can go back. The other sections hold buttons or pictures on both levels.
 */
import { useMemo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { FocusableList } from '../../../core/focus/FocusableList';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Picture } from '../../../host/views/Picture';
import type { TelevisionMenuProps } from '../../types';
import { type BarStyles, readBarStyles } from './barStyles';
import { MenuItems } from './MenuItems';
import { NavBarItems } from './NavBarItems';
import { ScreenNavHeader } from './ScreenNavHeader';
import { type BarSection, getEntryIndex, getSections } from './sections';

const NO_ITEMS = [] as const;

/** The menu along the upper edge of a television, with buttons and pictures on both sides. */
export function TopMenuBarTV({ isVisible, navigationProps, ...given }: TelevisionMenuProps) {
  const { nav_items, selected } = navigationProps ?? {};
  const { canGoBack, screenTitle, screenSummary, screenData } = useNavigation();
  // The memoized object also matters further down: `MenuItems` is wrapped in `memo` and receives
  // these styles, so a new object on each render would draw all items again.
  const styles = useMemo(() => readBarStyles(given.styles), [given.styles]);

  const isSecondaryLevel = canGoBack();
  const { show_left_image, show_buttons, hide_secondary_level_menu } = styles.bar;
  // The dependencies are the single settings and not the whole bar, so a change of colour does not
  // build the sections again.
  const sections = useMemo(
    () => getSections(nav_items ?? NO_ITEMS, { isSecondaryLevel, show_left_image, show_buttons }),
    [nav_items, isSecondaryLevel, show_left_image, show_buttons],
  );

  // This return has to stay below the hooks, because React needs the same hooks to run in each
  // render, also while the bar is hidden.
  if (!isVisible || (isSecondaryLevel && hide_secondary_level_menu)) return null;

  // On a secondary level the items of the menu section are not used, since the header is drawn in
  // their place.
  const drawSection = ({ item: { name, items } }: { item: BarSection }) => {
    if (name !== 'menu') return <NavBarItems items={items} selected={selected} />;
    return (
      <View style={layout.middle}>
        {isSecondaryLevel ? (
          <ScreenNavHeader {...{ screenTitle, screenSummary, screenData, styles }} />
        ) : (
          <MenuItems items={items} selected={selected} styles={styles} />
        )}
      </View>
    );
  };

  // The picture comes before the list, so it lies behind the items. The manifest's default is
  // null, which draws no picture.
  const { top_menu_background_image: image } = styles.bar;
  return (
    <View style={[layout.bar, frameStyle(styles)]} testID="top_menu_bar">
      {image ? <Picture uri={image as string} style={StyleSheet.absoluteFill} /> : null}
      <FocusableList
        horizontal
        holdsElements
        data={sections}
        keyOf={({ name }) => name}
        withStateMemory={false}
        initialIndex={getEntryIndex(sections, selected)}
        renderItem={drawSection}
      />
    </View>
  );
}

/**
 * There is no height here, so the content and the paddings decide how tall the bar is.
 */
const frameStyle = ({ bar }: BarStyles) =>
  ({
    top: bar.top_menu_y_position,
    left: bar.top_menu_x_position,
    width: bar.top_menu_width,
    paddingTop: bar.top_menu_padding_top,
    paddingLeft: bar.top_menu_padding_left,
    paddingRight: bar.top_menu_padding_right,
    paddingBottom: bar.top_menu_padding_bottom,
    backgroundColor: bar.top_menu_background_color,
  }) as ViewStyle;

const layout = StyleSheet.create({
  bar: { position: 'absolute', flexDirection: 'row' },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center' },
});
