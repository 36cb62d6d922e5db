import { useEffect, useRef, useState } from 'react';
import { useLeave } from '../../../../core/screenHooks/useLeave';
import { host } from '../../../../host/host';
import { openOutside } from '../openOutside';
import type { PageView } from './types';

type Target = 'webview' | 'browser';

/** Opens an address that no web view can show, such as a mail address, outside, and closes the screen. */
export const withLinkHandler =
  (Component: PageView): PageView =>
  (props) => {
    const { uri, hooksProps } = props;
    const [target, setTarget] = useState<Target>();
    const hasAsked = useRef(false);
    const leave = useLeave(hooksProps);

    // biome-ignore lint/correctness/useExhaustiveDependencies: only the first address is checked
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
