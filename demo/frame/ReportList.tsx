import { memo, useState } from 'react';
import type { Report } from './device';

interface Props {
  readonly id: string;
  readonly isShown: boolean;
  readonly reports: readonly Report[];
}

const LONGEST_LIST = 200;

/** The newest first. */
export function ReportList({ id, isShown, reports }: Props) {
  return (
    <ol className="reports" data-testid={id} hidden={!isShown}>
      {reports
        .slice(-LONGEST_LIST)
        .reverse()
        .map((report) => (
          <Row key={report.number} report={report} />
        ))}
    </ol>
  );
}

/** The app shares its thread with this panel: a report's data is written out only when someone looks. */
const Row = memo(function Row({ report }: { report: Report }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <li data-level={report.level}>
      <details onToggle={({ currentTarget }) => setOpen(currentTarget.open)}>
        <summary>{report.name}</summary>
        {isOpen ? <pre>{asText(report.data)}</pre> : null}
      </details>
    </li>
  );
});

/** Log records may hold anything, circles included. */
function asText(data: unknown): string {
  try {
    return JSON.stringify(data, null, 2) ?? '';
  } catch {
    return String(data);
  }
}
