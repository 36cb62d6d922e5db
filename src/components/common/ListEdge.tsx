import { ViewportAware } from '../../screens/river/viewport/ViewportAware';

interface ListEdgeProps {
  /** The distance at which the edge counts as seen, in heights of the visible part. */
  readonly ahead?: number;
  readonly onSeen: (isSeen: boolean) => void;
}

/** Marks the start or the end of a list, and reports when the mark comes into view and when it leaves. */
export const ListEdge = ({ ahead, onSeen }: ListEdgeProps) => (
  <ViewportAware
    preTriggerRatio={ahead}
    onViewportEnter={() => onSeen(true)}
    onViewportLeave={() => onSeen(false)}
  >
    {null}
  </ViewportAware>
);
