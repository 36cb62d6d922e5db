import { type ReactNode, useContext, useMemo } from 'react';
import { whenDrawn } from '../../core/late/whenDrawn';
import { Curtain, CurtainContext } from '../../core/layout/Curtain';
import { useNavigationValue } from '../../core/navigation/useNavigation';
import { useStoreState } from '../../core/store/bindings';
import type { LinkEnd } from './types';
import { URLSchemeContext } from './URLSchemeContext';

const URLSchemeHandler = whenDrawn(async () => (await import('./URLSchemeHandler')).URLSchemeHandler);

/**
 * Covers the app with a curtain while a deep link is handled. The link waits until the app has started and
 * the home screen is open. Hooks that run before the home screen, such as a login, come first.
 */
export function URLSchemeListener({ children }: { children: ReactNode }) {
  const { url, done, isLatest, arrival } = useContext(URLSchemeContext);
  const isLaunched = useStoreState((state) => state.appState.appLaunched);
  const hasScreen = useNavigationValue((navigator) => navigator.hasScreen);
  const end = useMemo<LinkEnd>(
    () => ({
      isLatest,
      onFinish(finisher) {
        if (!isLatest()) return;
        if (typeof finisher === 'function') finisher(done);
        else done();
      },
    }),
    [done, isLatest],
  );

  const isPending = Boolean(url) && isLaunched && hasScreen;
  return (
    <CurtainContext value={isPending}>
      <Curtain>{children}</Curtain>
      {url && isPending ? <URLSchemeHandler key={arrival} url={url} {...end} /> : null}
    </CurtainContext>
  );
}
