import { View } from 'react-native';

export interface RiverProps {
  readonly screenId: string;
  /** What the screen was opened with; the river's record when absent. */
  readonly screenData?: unknown;
  readonly feedUrl?: string;
  /** Drawn inside another screen, such as a tab. */
  readonly isInsideContainer?: boolean;
  readonly groupId?: string;
  /** Settings for the components' list, before its own. */
  readonly scrollViewExtraProps?: object;
}

/** One screen of the layout. */
export function River(_: RiverProps) {
  return <View />;
}
