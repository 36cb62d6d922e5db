import type { ReactNode } from 'react';

export interface InertViewProps {
  /** While true, the children stay visible, but touches, keys and screen readers do not reach them. */
  readonly isInert: boolean;
  readonly children: ReactNode;
}
