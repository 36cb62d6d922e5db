import { memo } from 'react';
import { View } from 'react-native';

interface GutterProps {
  /** The height of the space between two rows. */
  readonly gutterSize?: number | null;
  /** The width of the space between two columns. */
  readonly gutterWidth?: number | null;
}

/** The space between two cells. */
export const Gutter = memo(({ gutterSize, gutterWidth }: GutterProps) => (
  <View style={{ height: gutterSize ?? 0, width: gutterWidth ?? 0 }} />
));
