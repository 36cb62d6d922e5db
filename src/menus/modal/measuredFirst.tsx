import { type ComponentType, useState } from 'react';
import { MeasurementsPortal } from './MeasurementsPortal';

/**
 * A bottom sheet's content that first draws itself unseen. The sheet takes its height from the first drawing in place,
 * so that one must be complete.
 */
export const measuredFirst = <Props extends object>(Component: ComponentType<Props>): ComponentType<Props> =>
  function MeasuredFirst(props) {
    const [height, setHeight] = useState(0);
    if (height > 0) return <Component {...props} />;
    return (
      <MeasurementsPortal
        Component={Component}
        componentProps={props}
        onLayout={({ nativeEvent }) => setHeight((known) => known || nativeEvent.layout.height)}
      />
    );
  };
