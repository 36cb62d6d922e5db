import { memo } from 'react';
import { PlainView } from '../../host/views/PlainView';

interface GutterProps {
  /** Between rows. */
  readonly gutterSize?: number | null;
  /** Between columns. */
  readonly gutterWidth?: number | null;
}

/** The space between two cells. */
export const Gutter = memo(({ gutterSize, gutterWidth }: GutterProps) => (
  <PlainView style={{ height: gutterSize ?? 0, width: gutterWidth ?? 0 }} />
));
