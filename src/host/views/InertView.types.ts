import type { ReactNode } from 'react';

export interface InertViewProps {
  /** Whether what it holds can be seen only: no touch, key or screen reader gets to it. */
  readonly isInert: boolean;
  readonly children: ReactNode;
}
