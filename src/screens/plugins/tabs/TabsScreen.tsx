/*
 * Turns the entries of one feed into a bar of tabs and renders the river of the active tab below
 * it. Choosing another tab unmounts the current river and opens the new entry, and a short timer
 * then mounts the new river. If the screen's record has `ui_components`, bar and content go into
 * `BelowComponents`, and two measured heights give the content its minimum height. The content can
 * hide the bar through `TabsVisibilityContext`, and the refs `bar` and `content` link the focus
 * between the two.
 */
import { isEqual } from 'es-toolkit';
import { memo, useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useAnalytics } from '../../../core/analytics/AnalyticsContext';
import { FocusableGroup } from '../../../core/focus/Focusable';
import type { FocusNode } from '../../../core/focus/focusNode';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useStoreState } from '../../../core/store/bindings';
import type { RiverRecord } from '../../../core/types/configuration';
import type { PipesEntry } from '../../../core/types/feed';
import { EntryProvider } from '../../../feeds/contexts/EntryProvider';
import { VettoPipesEntryContext } from '../../../feeds/contexts/VettoPipesEntryContext';
import { FeedGap } from '../../river/chrome/FeedGap';
import { River } from '../../river/River';
import type { ScreenPluginProps } from '../../river/types';
import { useInnerScreen, withInnerHooks } from '../../river/useInnerScreen';
import { BelowComponents, scrollsWithScreen } from './BelowComponents';
import { useConfiguration, withConfigurationProvider } from './ConfigurationContext';
import { Tabs } from './Tabs';
import { TabsVisibilityContext } from './TabsVisibilityContext';
import { useTabs } from './useTabs';

/** In milliseconds. The delay lets the bar show the new tab before the tab's river renders. */
const RIVER_DELAY = 1;

/** Shows every entry of the screen's feed as a tab with its own river. */
function TabsScreen({ screenData }: ScreenPluginProps) {
  const river = screenData as RiverRecord;
  const { target } = useConfiguration();
  const { feed, tabs, activeTab, openTab } = useTabs(river);
  const { screenId, isAllowed, open } = useInnerScreen(activeTab, target);
  // Stays undefined while the inner screen is not allowed, so neither the analytics event nor the
  // background colour below uses that river's record.
  const tabRiver = useStoreState(({ rivers }) => (isAllowed ? rivers[screenId] : undefined));
  // Starts as true, so the first river waits for the timer just as a newly selected one does.
  const [isRiverHidden, setRiverHidden] = useState(true);
  const [isTabsVisible, setIsTabsVisible] = useState(true);
  const [screenHeight, onScreenLayout] = useHeight();
  const [barHeight, onBarLayout] = useHeight();
  const bar = useRef<FocusNode>(null);
  const content = useRef<FocusNode>(null);

  useTabActivation(isAllowed ? activeTab : undefined, tabRiver);
  // Selecting another tab while the river is still hidden does not restart the timer, because the
  // dependency stays true. The cleanup cancels the timer if the screen unmounts first.
  useEffect(() => {
    if (!isRiverHidden) return;
    const timer = setTimeout(() => setRiverHidden(false), RIVER_DELAY);
    return () => clearTimeout(timer);
  }, [isRiverHidden]);

  // Must stay below the hooks, because React needs the same hooks in the same order on every
  // render.
  if (!activeTab) return <FeedGap feed={feed} />;
  const components = river.ui_components ?? [];
  const hasComponents = components.length > 0;

  // `indexOf` compares by identity, so `tab` has to be an object out of `tabs`; an equal copy
  // would give -1.
  const select = (tab: PipesEntry) => {
    setRiverHidden(true);
    openTab(tab, tabs.indexOf(tab));
  };
  // For the tab that is already active, `open` gets no callback, so pressing it does not hide and
  // remount its river.
  const press = (tab: PipesEntry) => open(tab, tab.id === activeTab.id ? undefined : () => select(tab));
  const tabsBar = isTabsVisible ? (
    <FocusableGroup ref={bar} nextFocusDown={content}>
      <Tabs tabs={tabs} activeTab={activeTab} setActiveTab={press} onTabsSelectorLayout={onBarLayout} />
    </FocusableGroup>
  ) : null;
  // With components, the content is at least as high as the screen without the bar: a screen of
  // 800 and a bar of 48 give 752. Before the first layout both heights are 0, and so is the
  // minimum.
  const tabContent = (
    <TabsVisibilityContext value={{ isTabsVisible, setIsTabsVisible }}>
      <View
        style={{
          flex: 1,
          backgroundColor: tabRiver?.styles?.screen_background_color as string | undefined,
          minHeight: hasComponents ? screenHeight - barHeight : 0,
        }}
      >
        {isRiverHidden || !isAllowed ? null : (
          <FocusableGroup ref={content} nextFocusUp={bar}>
            <EntryProvider entry={activeTab}>
              <River
                screenId={screenId}
                feedUrl={activeTab.content?.src}
                isInsideContainer={!hasComponents}
                scrollViewExtraProps={hasComponents ? scrollsWithScreen : undefined}
              />
            </EntryProvider>
          </FocusableGroup>
        )}
      </View>
    </TabsVisibilityContext>
  );

  // This branch does not measure the screen, because `screenHeight` matters only when there are
  // components.
  if (!hasComponents) {
    return (
      <View style={styles.screen}>
        {tabsBar}
        {tabContent}
      </View>
    );
  }
  return (
    <View style={styles.screen} onLayout={onScreenLayout}>
      <BelowComponents components={components} tabsBar={tabsBar}>
        {tabContent}
      </BelowComponents>
    </View>
  );
}

/**
 * The deep comparison skips a render when `screenData` is a new object with equal content. Changes
 * of state or context still render the screen.
 */
export default withConfigurationProvider(withInnerHooks(memo(TabsScreen, isEqual)));

/** Reports a tab to analytics and selects its entry when it opens, but not when the user returns to it. */
function useTabActivation(tab: PipesEntry | undefined, river: RiverRecord | undefined): void {
  const { currentRoute } = useNavigation();
  const setEntry = VettoPipesEntryContext.useSetVettoPipesContext(currentRoute);
  const { sendScreenEvent } = useAnalytics();
  // Holds the tab reported last, compared by identity. If `tab` becomes undefined and then the
  // same object again, nothing is sent twice; going from A to B and back to A reports A again.
  const activated = useRef<PipesEntry>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when another tab opens
  useEffect(() => {
    if (!tab || activated.current === tab) return;
    activated.current = tab;
    // Copies the record instead of changing the one in the store, and puts the tab's own feed
    // address in `source`. Without a record the event is sent with undefined.
    sendScreenEvent(river && { ...river, data: { ...river.data, source: tab.content?.src } });
    setEntry(tab);
  }, [tab]);
}

/** Returns the measured height, and a layout handler that ignores the height 0 of a hidden screen. */
function useHeight() {
  const [height, setHeight] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeight((known) => nativeEvent.layout.height || known);
  return [height, measure] as const;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
