import { useStoreState } from '../../../../core/store/bindings';
import type { PageView } from './types';

/** A host may name the browser that its pages take the app for. */
export const withUserAgent =
  (Component: PageView): PageView =>
  (props) => {
    const userAgent = useStoreState(({ appData }) => appData.userAgent);
    return <Component {...props} userAgent={typeof userAgent === 'string' ? userAgent : undefined} />;
  };
