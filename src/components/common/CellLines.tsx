import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { ViewportAware } from '../../screens/river/viewport/ViewportAware';

/** Lines are rendered when they are nearer to the visible part than this many times its height. */
const AHEAD_RATIO = 1;

interface CellLinesProps {
  /** The estimated height of all these lines. */
  readonly height: number;
  readonly children: ReactNode;
}

/** A few lines of a long list. Far from the visible part, an empty view of the same height replaces them. */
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
