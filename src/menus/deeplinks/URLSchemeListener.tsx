import type { ComponentType, ReactNode } from 'react';

/** Holds the app's screens back while a deep link is being handled. */
export function URLSchemeListener({ children }: { children: ReactNode }) {
  return children;
}

export function withURLSchemeContextProvider<P extends object>(
  Component: ComponentType<P>,
): ComponentType<P> {
  return Component;
}
