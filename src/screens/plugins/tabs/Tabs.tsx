/*
 * Lays out the tabs as a plain row or as a horizontal list and keeps the chosen tab in view. The
 * parent owns the active tab; a press reports the new one and then scrolls the list to it. In the
 * list, moving the focus onto a tab also scrolls, but does not choose the tab. Both layouts draw
 * their tabs with the same `drawTab`.
 */
import { useLayoutEffect, useRef } from 'react';
import { FlatList, type LayoutChangeEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { FocusableGroup } from '../../../core/focus/Focusable';
import type { PipesEntry } from '../../../core/types/feed';
import { platformSelect } from '../../../core/utils/platform';
import { hostPlatform } from '../../../host/device/platform';
import { scrollToMiddle } from '../../../host/views/scrollToMiddle';
import { useConfiguration } from './ConfigurationContext';
import type { TabsConfiguration } from './configuration';
import { TabItem } from './TabItem';

interface Props {
  readonly tabs: readonly PipesEntry[];
  readonly activeTab: PipesEntry;
  readonly setActiveTab: (tab: PipesEntry) => void;
  readonly onTabsSelectorLayout: (event: LayoutChangeEvent) => void;
}

/**
 * Alignments not listed here, `left` among them, fall back to `flex-start` where this is read.
 */
const ALIGNMENTS: Readonly<Record<string, ViewStyle['justifyContent']>> = {
  center: 'center',
  right: 'flex-end',
};

/** The tab bar: all tabs share its width in the "fractional" display mode; otherwise the bar scrolls. */
export function Tabs({ tabs, activeTab, setActiveTab, onTabsSelectorLayout }: Props) {
  const configuration = useConfiguration();
  const { display_mode, tab_bar_gutter } = configuration;
  const list = useRef<FlatList>(null);

  // Does nothing in other display modes, or while no list is mounted.
  const bringToMiddle = (index: number, animated = true) => {
    if (display_mode !== 'dynamic' && display_mode !== 'fixed') return;
    if (list.current) scrollToMiddle(list.current, { index, gutter: tab_bar_gutter, animated });
  };
  // also runs when a hidden screen is shown again, because browsers reset the scroll position of hidden lists
  // biome-ignore lint/correctness/useExhaustiveDependencies: a pressed tab scrolls the bar in `onPress`
  useLayoutEffect(() => {
    // The first tab needs no scrolling, since the list begins there, and an unknown active tab
    // gives -1; `index > 0` leaves out both. The jump is not animated and runs in a layout effect,
    // so the bar first appears in its final position.
    const index = tabs.findIndex(({ id }) => id === activeTab.id);
    if (index > 0) bringToMiddle(index, false);
  }, []);

  const drawTab = (tab: PipesEntry, index: number) => (
    <TabItem
      key={keyOf(tab)}
      title={tab.title}
      selected={tab.id === activeTab.id}
      onPress={() => {
        setActiveTab(tab);
        bringToMiddle(index);
      }}
    />
  );

  // A plain row has a definite width for the tabs to divide, whereas the content of a scrolling
  // list may grow past the bar. No list is mounted here, so presses do not scroll.
  if (display_mode === 'fractional') {
    return (
      <FocusableGroup horizontal>
        <View style={[layout.row, barStyle(configuration)]}>{tabs.map(drawTab)}</View>
      </FocusableGroup>
    );
  }
  // `extraData` makes the list redraw its items when only the active tab changes, because `data`
  // stays the same then. `initialNumToRender` covers all tabs, so that the first jump can reach a
  // tab far along the bar. The content's `flexGrow` lets a few short tabs fill the bar, which
  // gives the alignment room to act.
  return (
    <FocusableGroup horizontal>
      <View style={barStyle(configuration)} onLayout={onTabsSelectorLayout}>
        <FlatList
          ref={list}
          horizontal
          showsHorizontalScrollIndicator={hostPlatform.hasMouse}
          data={tabs}
          extraData={activeTab}
          initialNumToRender={tabs.length}
          onScrollToIndexFailed={stayAtStart}
          keyExtractor={keyOf}
          renderItem={({ item, index }) => (
            <FocusableGroup onFocus={() => bringToMiddle(index)}>{drawTab(item, index)}</FocusableGroup>
          )}
          ItemSeparatorComponent={() => <View style={{ width: tab_bar_gutter }} />}
          contentContainerStyle={{
            flexGrow: 1,
            justifyContent: ALIGNMENTS[configuration.display_mode_tabs_alignment] ?? 'flex-start',
            paddingHorizontal: configuration.tab_bar_padding_horizontal,
          }}
        />
      </View>
    </FocusableGroup>
  );
}

const keyOf = ({ id }: PipesEntry) => String(id);

/** A quick key press can reach one of the first tabs before the list has measured it. */
const stayAtStart = () => {};

/**
 * The iOS shadow needs a separate opacity, which is taken from the colour's alpha; elsewhere a
 * single elevation value stands for the whole shadow.
 */
const barStyle = (configuration: TabsConfiguration): ViewStyle => ({
  backgroundColor: configuration.tab_bar_background_color,
  ...platformSelect<ViewStyle>({
    ios: {
      shadowColor: configuration.tab_bar_shadow_color,
      shadowOffset: { width: 0, height: configuration.tab_bar_shadow_offset_height },
      shadowOpacity: getAlpha(configuration.tab_bar_shadow_color),
      shadowRadius: configuration.tab_bar_shadow_radius,
      zIndex: 10,
    },
    default: { elevation: configuration.tab_bar_elevation },
  }),
});

/**
 * Takes what follows the last comma inside the brackets: `rgba(0, 0, 0, 0.2)` gives 0.2. A colour
 * without brackets, such as `#000000`, counts as opaque and gives 1.
 */
const getAlpha = (colour: string) => Number(/\(.*,([^,]+)\)/.exec(colour)?.[1] ?? 1);

const layout = StyleSheet.create({ row: { flexDirection: 'row' } });
