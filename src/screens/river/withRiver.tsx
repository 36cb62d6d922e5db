import type { ComponentType } from 'react';
import { useStoreState } from '../../core/store/bindings';
import type { RiverRecord } from '../../core/types/configuration';

export interface WithRiverProps {
  readonly screenId: string;
  /** What the screen was opened with; the river's record when absent. */
  readonly screenData?: object | null;
}

/** Hands a screen its river's record, and draws nothing while there is none. Another river is another instance. */
export function withRiver<P extends WithRiverProps>(
  Component: ComponentType<P & { river: RiverRecord; screenData: object }>,
): ComponentType<P> {
  return function ScreenOfRiver(props) {
    const river = useStoreState(({ rivers }) => rivers[props.screenId]);
    if (!river) return null;
    return <Component {...props} key={props.screenId} river={river} screenData={props.screenData || river} />;
  };
}
