import { memo, useState } from 'react';
import type { Report } from './device';

interface Props {
  readonly id: string;
  readonly isShown: boolean;
  readonly reports: readonly Report[];
}

const LONGEST_LIST = 200;

/** Lists the latest reports, the newest first. */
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

/** Writes out a report's data only when the row is opened: this panel shares its thread with the app. */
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

/** `JSON.stringify` throws if a log record contains an object that refers to itself. */
function asText(data: unknown): string {
  try {
    return JSON.stringify(data, null, 2) ?? '';
  } catch {
    return String(data);
  }
}
