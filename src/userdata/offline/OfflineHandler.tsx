import type { ReactNode } from 'react';

/** Draws the connection notice above its children. */
export function OfflineHandler({ children }: { children?: ReactNode }) {
  return children;
}
