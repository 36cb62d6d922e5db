import type { LayoutDirectionProps } from './LayoutDirection.types';

/** The device mirrors by itself what it draws. */
export const LayoutDirection = ({ children }: LayoutDirectionProps) => children;
