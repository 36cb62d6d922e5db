import { type ReactNode, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { FocusableGroup } from '../../../core/focus/Focusable';
import type { FocusNode } from '../../../core/focus/focusNode';
import type { UIComponentRecord } from '../../../core/types/configuration';
import { ComponentsMap } from '../../river/ComponentsMap';
import { ViewportTracker } from '../../river/viewport/ViewportTracker';
import { ComponentsView } from './ComponentsView';
import { useConfiguration } from './ConfigurationContext';

interface Props {
  readonly components: readonly UIComponentRecord[];
  readonly tabsBar: ReactNode;
  readonly children: ReactNode;
}

/** The screen's own components, the tabs and what these show scroll as one. The tabs may stay at the top. */
export function BelowComponents({ components, tabsBar, children }: Props) {
  const { sticky_tab_bar } = useConfiguration();
  const scroller = useRef<ScrollView>(null);
  const height = useRef(0);
  const top = useRef<FocusNode>(null);
  const bar = useRef<FocusNode>(null);
  // on televisions, where no finger does
  const scrollTo = (y: number) => scroller.current?.scrollTo({ y });

  return (
    <ViewportTracker>
      <ScrollView ref={scroller} stickyHeaderIndices={sticky_tab_bar ? [1] : undefined}>
        <ComponentsView
          onLayout={({ nativeEvent }) => {
            height.current = nativeEvent.layout.height;
          }}
        >
          <FocusableGroup ref={top} nextFocusDown={bar} onFocus={() => scrollTo(0)}>
            <ComponentsMap
              riverComponents={components}
              isScreenWrappedInContainer
              scrollViewExtraProps={standingStill}
            />
          </FocusableGroup>
        </ComponentsView>
        <View>
          <FocusableGroup ref={bar} nextFocusUp={top} onFocus={() => scrollTo(height.current)}>
            {tabsBar}
          </FocusableGroup>
        </View>
        {children}
      </ScrollView>
    </ViewportTracker>
  );
}

/** For a list inside, which the screen scrolls. */
export const standingStill = { scrollEnabled: false };
