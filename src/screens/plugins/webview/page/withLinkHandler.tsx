import { useEffect, useRef, useState } from 'react';
import { useLeave } from '../../../../core/screenHooks/useLeave';
import { host } from '../../../../host/host';
import { openOutside } from '../openOutside';
import type { PageView } from './types';

type Target = 'webview' | 'browser';

/** An address that no web view shows, such as a mail's, opens outside, and the screen goes. */
export const withLinkHandler =
  (Component: PageView): PageView =>
  (props) => {
    const { uri, hooksProps } = props;
    const [target, setTarget] = useState<Target>();
    const hasAsked = useRef(false);
    const leave = useLeave(hooksProps);

    // biome-ignore lint/correctness/useExhaustiveDependencies: the first address decides
    useEffect(() => {
      if (!uri || hasAsked.current) return;
      hasAsked.current = true;
      void findTarget(uri).then((found) => {
        setTarget(found);
        if (found === 'webview') return;
        openOutside(uri);
        leave();
      });
    }, [uri]);

    return target === 'webview' ? <Component {...props} /> : null;
  };

async function findTarget(uri: string): Promise<Target> {
  const canOpen = await host.linking.canOpenURL(uri).catch(() => false);
  return canOpen && /^https?:/i.test(uri) ? 'webview' : 'browser';
}
