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
 * The screen's own components, the tabs and what these show scroll as one. The tabs may stay at the top. On televisions
 * the focus scrolls: to the screen's top, or to the tabs and what is below them.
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
          // a television's components move by themselves: the tabs needn't leave the screen for them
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
              scrollViewExtraProps={standingStill}
            />
          </FocusableGroup>
        </ComponentsView>
        <View onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}>
          <FocusableGroup
            ref={bar}
            nextFocusUp={top}
            // they have the focus first while the components still load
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

/** For a list inside, which the screen scrolls. */
export const standingStill = { scrollEnabled: false };
