import type { ComponentType } from 'react';
import { useStoreState } from '../../core/store/bindings';
import type { RiverRecord } from '../../core/types/configuration';

export interface WithRiverProps {
  readonly screenId: string;
  /** The data that the screen was opened with. Without it, the screen gets the river's record. */
  readonly screenData?: object | null;
}

/** Passes a screen the record of its river. A new river remounts the screen; without a river it is empty. */
export function withRiver<P extends WithRiverProps>(
  Component: ComponentType<P & { river: RiverRecord; screenData: object }>,
): ComponentType<P> {
  return function ScreenOfRiver(props) {
    const river = useStoreState(({ rivers }) => rivers[props.screenId]);
    if (!river) return null;
    return <Component {...props} key={props.screenId} river={river} screenData={props.screenData || river} />;
  };
}
