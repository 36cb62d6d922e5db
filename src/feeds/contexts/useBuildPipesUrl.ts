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
/** One object, for the URL is filled anew when its mapping is another. */
const NO_MAPPING: DataSourceMapping = {};

/** The URL, and what a request to it must carry: null until that is built for this very URL. */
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

  // headers built for another URL may hold a token that this one's host must not see
  const { requestParams = null, error = null } = built?.url === url ? (built ?? {}) : {};
  return { url, requestParams, error };
}
