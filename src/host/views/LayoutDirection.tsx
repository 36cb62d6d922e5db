import type { LayoutDirectionProps } from './LayoutDirection.types';

/** Changes nothing on devices: React Native mirrors the layout there by itself. */
export const LayoutDirection = ({ children }: LayoutDirectionProps) => children;
