import type { ReactNode } from 'react';

export interface LayoutDirectionProps {
  readonly isRTL: boolean;
  readonly children: ReactNode;
}

/** The device mirrors by itself what it draws. */
export const LayoutDirection = ({ children }: LayoutDirectionProps) => children;
