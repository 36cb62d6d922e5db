import { useEffect, useMemo, useRef } from 'react';
import { NETWORK_TIMEOUT } from '../../../feeds/client/constants';
import type { LoadFailure } from '../types';
import type { ReportRow } from './useRowOrder';

/**
 * Returns the callbacks with which a row's component reports its loading. A row that reports nothing counts
 * as loaded after the network timeout, so that the rows below it can appear.
 */
export function useRowReports(id: string, isDrawn: boolean, reportRow: ReportRow) {
  const hasReported = useRef(false);

  const reports = useMemo(() => {
    const report: typeof reportRow = (...outcome) => {
      hasReported.current = true;
      reportRow(...outcome);
    };
    return {
      onLoadStarted: (isRetried: boolean) => reportRow(id, isRetried ? 'retried' : 'loading'),
      onLoadFinished: () => report(id, 'finished'),
      onLoadFailed: ({ index }: LoadFailure) => {
        if (index !== undefined) report(id, 'failed');
      },
    };
  }, [id, reportRow]);

  useEffect(() => {
    if (!isDrawn) return;
    const limit = setTimeout(() => hasReported.current || reports.onLoadFinished(), NETWORK_TIMEOUT);
    return () => clearTimeout(limit);
  }, [isDrawn, reports]);

  return reports;
}
