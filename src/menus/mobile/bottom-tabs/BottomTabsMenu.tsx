/*
 * Draws the tab bar over the bottom of the screen and tells the surrounding layout how much
 * padding its content needs. The selected tab is derived from the current or opening route at each
 * render, so the bar keeps no selection of its own. Sizes and colours come from the configured
 * styles, and each `Tab` gets its share of them through props.
 */
import { useLayoutEffect } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { populateConfigurationValues } from '../../../core/theme/configurationValues';
import { useIsTablet } from '../../../core/utils/dimensions';
import { platformSelect } from '../../../core/utils/platform';
import type { MenuProps } from '../../types';
import { styleFields, type TabsConfiguration } from './manifest';
import { Tab } from './Tab';
import { calculateTabWidth, getTabForRoute } from './tabs';

const IOS_TAB_HEIGHT = 49;
const ANDROID_TAB_HEIGHT = 56;
const TAB_HEIGHT = platformSelect({ ios: IOS_TAB_HEIGHT, default: ANDROID_TAB_HEIGHT });

const readStyles = populateConfigurationValues(styleFields);

/** A bar along the bottom edge, with a tab for each main screen of the app. */
export function BottomTabsMenu({ nav_items, styles, setContentExtraStyle }: MenuProps) {
  // The hooks below must run even without items, so an empty list stands in until the early
  // return.
  const tabs = nav_items ?? [];
  const configuration = readStyles(styles);
  const { currentRoute, openingRoute } = useNavigation();
  const { width } = useWindowDimensions();
  const isTablet = useIsTablet();
  const bottomInset = useSafeAreaInsets().bottom;
  // On iOS the bar also covers the inset at the screen's edge: with a border of 1 and an inset of
  // 34 it is 49 + 1 + 34 = 84 high. Elsewhere the inset is left out, which gives 56 + 1 = 57.
  const barHeight =
    TAB_HEIGHT + configuration.top_border_width + platformSelect({ ios: bottomInset, default: 0 });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the padding is set once for each bar
  useLayoutEffect(() => setContentExtraStyle({ paddingBottom: nav_items ? barHeight : 0 }), [!nav_items]);

  // a pressed tab is selected while its screen opens; if it cannot open, the previous tab is selected again
  const selected = getTabForRoute(tabs, openingRoute ?? currentRoute);

  // This return has to stay below all hooks, since their number must not change between renders.
  if (!nav_items) return null;
  const tabWidth = calculateTabWidth(configuration.max_tab_width, width, tabs.length, isTablet);
  // `FlatList` does not notice changes outside `data`, so `extraData` is what makes it draw the
  // tabs again when the selection moves. The tabs get `TAB_HEIGHT`, not `barHeight`, which keeps
  // their content above the inset.
  return (
    <View style={[layout.bar, barStyle(configuration), { height: barHeight }]} testID="bottom_tabs">
      <FlatList
        horizontal
        scrollEnabled={false}
        data={tabs}
        extraData={selected}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <Tab
            item={item}
            selected={index === selected}
            configuration={configuration}
            tabWidth={tabWidth}
            tabHeight={TAB_HEIGHT}
          />
        )}
      />
    </View>
  );
}

/**
 * iOS draws a shadow from colour, radius, opacity and offset, while Android derives it from
 * `elevation`. The opacity is configured in percent, so 30 becomes the 0.3 that React Native
 * expects.
 */
function barStyle(configuration: TabsConfiguration) {
  return {
    backgroundColor: configuration.bar_background_color,
    borderTopWidth: configuration.top_border_width,
    borderTopColor: configuration.top_border_color,
    ...platformSelect({
      ios: {
        shadowColor: configuration.bar_shadow_color,
        shadowRadius: configuration.bar_shadow_radius,
        shadowOpacity: configuration.bar_shadow_opacity / 100,
        shadowOffset: {
          width: configuration.bar_shadow_offset_width,
          height: configuration.bar_shadow_offset_height,
        },
      },
      default: { elevation: configuration.bar_elevation },
    }),
  };
}

/**
 * Being positioned absolutely, the bar takes no room in the layout, and without the padding set
 * above it would hide the end of the content.
 */
const layout = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
});
