import { ViewportAware } from '../../screens/river/viewport/ViewportAware';

interface ListEdgeProps {
  /** How far away the edge counts as seen, in heights of the visible part. */
  readonly ahead?: number;
  readonly onSeen: (isSeen: boolean) => void;
}

/** Where a list begins or ends: tells when that comes into sight, and when it leaves. */
export const ListEdge = ({ ahead, onSeen }: ListEdgeProps) => (
  <ViewportAware
    preTriggerRatio={ahead}
    onViewportEnter={() => onSeen(true)}
    onViewportLeave={() => onSeen(false)}
  >
    {null}
  </ViewportAware>
);
