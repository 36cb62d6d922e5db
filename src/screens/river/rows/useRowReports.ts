import { useEffect, useMemo, useRef } from 'react';
import { NETWORK_TIMEOUT } from '../../../feeds/client/constants';
import type { LoadFailure } from '../types';
import type { ReportRow } from './useRowOrder';

/** What a row's component reports with. One that stays silent holds the others back no longer than a feed may take. */
export function useRowReports(id: string, isDrawn: boolean, reportRow: ReportRow) {
  const hasReported = useRef(false);

  const reports = useMemo(() => {
    const report: typeof reportRow = (...outcome) => {
      hasReported.current = true;
      reportRow(...outcome);
    };
    return {
      onLoadStarted: () => reportRow(id, 'loading'),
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
