/*
 * Keeps the current cast action in state and provides it through Context. The action starts out as
 * unavailable. On a host with a cast kit, CastSession is mounted beside the children and replaces
 * the action through offer.
 */
import { type ComponentType, createContext, type ReactNode, useState } from 'react';
import { whenDrawn } from '../../core/late/whenDrawn';
import type { ActionPluginContext } from '../../core/types/plugin';
import { host } from '../../host/host';

const CastSession = whenDrawn(async () => (await import('./CastSession')).CastSession);

const NO_DEVICES: ActionPluginContext = {
  isActionAvailable: () => false,
  initialEntryState: () => undefined,
};

export const Context = createContext<ActionPluginContext | undefined>(undefined);

export const contextProvider =
  (Component: ComponentType<{ children?: ReactNode }>) =>
  ({ children }: { children?: ReactNode }) => (
    <CastProvider>
      <Component>{children}</Component>
    </CastProvider>
  );

/** Provides the cast action to the components inside. It stays unavailable on a host that cannot cast. */
function CastProvider({ children }: { children: ReactNode }) {
  // React keeps the setter's identity between renders, so passing it as offer does not by itself
  // rerun the effect that calls it.
  const [action, offer] = useState(NO_DEVICES);
  return (
    <Context value={action}>
      {host.castKit ? <CastSession offer={offer} /> : null}
      {children}
    </Context>
  );
}
