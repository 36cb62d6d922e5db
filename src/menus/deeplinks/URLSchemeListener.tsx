import { type ReactNode, useCallback, useContext } from 'react';
import type { FinishLink } from './types';
import { URLSchemeContext } from './URLSchemeContext';
import { URLSchemeHandler } from './URLSchemeHandler';

/** Holds the app's screens back while a deep link is being handled. */
export function URLSchemeListener({ children }: { children: ReactNode }) {
  const { url, done, arrival } = useContext(URLSchemeContext);
  const finish = useCallback<FinishLink>(
    (finisher) => (typeof finisher === 'function' ? finisher(done) : done()),
    [done],
  );

  if (!url) return children;
  return <URLSchemeHandler key={arrival} url={url} onFinish={finish} />;
}
