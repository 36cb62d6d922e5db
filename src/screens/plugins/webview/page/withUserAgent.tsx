import { useStoreState } from '../../../../core/store/bindings';
import type { PageView } from './types';

/** The host may set the user agent with which the app requests web pages. */
export const withUserAgent =
  (Component: PageView): PageView =>
  (props) => {
    const userAgent = useStoreState(({ appData }) => appData.userAgent);
    return <Component {...props} userAgent={typeof userAgent === 'string' ? userAgent : undefined} />;
  };
