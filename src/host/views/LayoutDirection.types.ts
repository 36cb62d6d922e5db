/*
 * Props of `LayoutDirection` on devices and in browsers; devices ignore `isRTL`.
 */
import type { ReactNode } from 'react';

export interface LayoutDirectionProps {
  readonly isRTL: boolean;
  readonly children: ReactNode;
}
