import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { FocusableGroup } from '../../../core/focus/Focusable';
import type { FocusNode } from '../../../core/focus/focusNode';
import type { UIComponentRecord } from '../../../core/types/configuration';
import { isTV } from '../../../core/utils/platform';
import { ComponentsMap } from '../../river/ComponentsMap';
import { ViewportTracker } from '../../river/viewport/ViewportTracker';
import { ComponentsView } from './ComponentsView';
import { useConfiguration } from './ConfigurationContext';

interface Props {
  readonly components: readonly UIComponentRecord[];
  readonly tabsBar: ReactNode;
  readonly children: ReactNode;
}

/**
 * Scrolls the screen's own components, the tab bar and the open tab together. The tab bar may stick to the
 * top. On televisions the focus scrolls the screen: to its top, or to the tab bar.
 */
export function BelowComponents({ components, tabsBar, children }: Props) {
  const { sticky_tab_bar } = useConfiguration();
  const scroller = useRef<ScrollView>(null);
  const top = useRef<FocusNode>(null);
  const bar = useRef<FocusNode>(null);
  const componentsHeight = useRef(0);
  const isBelow = useRef(false);
  const [screenHeight, setScreenHeight] = useState(0);
  const [barHeight, setBarHeight] = useState(0);

  function scrollTo(below: boolean) {
    isBelow.current = below;
    scroller.current?.scrollTo({ y: below ? componentsHeight.current : 0 });
  }

  return (
    <ViewportTracker>
      <ScrollView
        ref={scroller}
        stickyHeaderIndices={sticky_tab_bar ? [1] : undefined}
        onLayout={({ nativeEvent }) => setScreenHeight(nativeEvent.layout.height)}
      >
        <ComponentsView
          // on televisions the components scroll inside their own area, so that the tab bar stays visible
          maxHeight={isTV() && screenHeight > 0 ? screenHeight - barHeight : undefined}
          onLayout={({ nativeEvent }) => {
            componentsHeight.current = nativeEvent.layout.height;
            if (isBelow.current) scrollTo(true);
          }}
        >
          <FocusableGroup ref={top} nextFocusDown={bar} onFocus={() => scrollTo(false)}>
            <ComponentsMap
              riverComponents={components}
              isScreenWrappedInContainer
              scrollViewExtraProps={scrollsWithScreen}
            />
          </FocusableGroup>
        </ComponentsView>
        <View onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}>
          <FocusableGroup
            ref={bar}
            nextFocusUp={top}
            // without a direction, the tabs have the focus only because the components above them still load
            onFocus={(_, { direction }) => direction && scrollTo(true)}
          >
            {tabsBar}
          </FocusableGroup>
        </View>
        <FocusableGroup onFocus={() => scrollTo(true)}>{children}</FocusableGroup>
      </ScrollView>
    </ViewportTracker>
  );
}

export const scrollsWithScreen = { scrollEnabled: false };
