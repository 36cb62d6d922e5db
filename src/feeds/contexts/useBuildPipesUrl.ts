import { useEffect, useState } from 'react';
import type { DataSourceMapping } from '../../core/types/configuration';
import { hooksLogger } from '../../core/utils/logger';
import { PipesRequestBuilder } from '../client/PipesRequestBuilder';
import type { PipesRequestParams } from '../client/requestParams';
import { useInflatedUrl } from './useInflatedUrl';

interface Built {
  readonly url: string;
  readonly requestParams: PipesRequestParams | null;
  readonly error: unknown;
}

const logger = hooksLogger.addSubsystem('build-pipes-url');
/** A constant, because a new mapping object at each render would fill the URL again. */
const NO_MAPPING: DataSourceMapping = {};

/** Returns the filled URL. `requestParams` is null until the parameters and headers for it are built. */
export function useBuildPipesUrl({
  url: feedUrl,
  mapping = NO_MAPPING,
}: {
  url: string | undefined;
  mapping?: DataSourceMapping;
}) {
  const url = useInflatedUrl({ feedUrl, mapping });
  const [built, setBuilt] = useState<Built>();

  useEffect(() => {
    if (!url) return;
    let isCurrent = true;
    const answer = (requestParams: PipesRequestParams | null, error: unknown) => {
      if (isCurrent) setBuilt({ url, requestParams, error });
    };

    new PipesRequestBuilder().build(url).then(
      (requestParams) => answer(requestParams, null),
      (error) => {
        logger.error({ message: error.message, data: { url } });
        answer(null, error);
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [url]);

  // headers built for another URL may contain a token that must not be sent to this URL's host
  const { requestParams = null, error = null } = built?.url === url ? (built ?? {}) : {};
  return { url, requestParams, error };
}
