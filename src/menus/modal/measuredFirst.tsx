import { type ComponentType, useState } from 'react';
import { MeasurementsPortal } from './MeasurementsPortal';

/**
 * Renders the content of a bottom sheet invisibly until it has a height. The sheet keeps the height of the
 * first visible render, so the content must be complete by then.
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
