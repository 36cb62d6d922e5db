/*
 * Wraps a page so that it is requested with its endpoint's parameters and headers, while the
 * addresses it reports back have those parameters removed.
 */
import { useBuildPipesUrl } from '../../../../feeds/contexts/useBuildPipesUrl';
import { withoutParams, withParams } from './endpointAddress';
import type { PageView } from './types';

/** Requests the page like a feed: with the parameters and headers of its endpoint. */
export const withPipesEndpoint =
  (Component: PageView): PageView =>
  (props) => {
    const { uri, onNavigationStateChange } = props;
    const { requestParams } = useBuildPipesUrl({ url: uri });
    // Nothing is mounted until the endpoint's parameters are known, because the web view keeps the
    // first `uri` it receives.
    if (!uri || !requestParams) return null;

    const { params, headers } = requestParams;
    return (
      <Component
        {...props}
        uri={withParams(uri, params)}
        headers={headers as Record<string, string> | undefined}
        onNavigationStateChange={(report) =>
          onNavigationStateChange?.({ ...report, url: withoutParams(report.url, params) })
        }
      />
    );
  };
