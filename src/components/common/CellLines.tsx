import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { ViewportAware } from '../../screens/river/viewport/ViewportAware';

/** Lines within so many heights of the visible part are drawn. */
const AHEAD_RATIO = 1;

interface CellLinesProps {
  /** What the lines will take up, about. */
  readonly height: number;
  readonly children: ReactNode;
}

/** Some lines of a long list, for as long as they are near the visible part; their place is kept. */
export function CellLines({ height: expectedHeight, children }: CellLinesProps) {
  const [isNear, setNear] = useState(false);
  const [height, setHeight] = useState(expectedHeight);

  return (
    <ViewportAware
      preTriggerRatio={AHEAD_RATIO}
      onViewportEnter={() => setNear(true)}
      onViewportLeave={(layout) => {
        if (!layout.height) return;
        setHeight(layout.height);
        setNear(false);
      }}
    >
      {isNear ? children : <View style={{ height }} />}
    </ViewportAware>
  );
}
