import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import type { ControlProps } from '../types';
import type { SliderProps } from './Slider';

/** What the three arrangements of the slider are given. */
export interface SliderLayoutProps extends ControlProps {
  readonly renderSlider: (settings: Partial<SliderProps>) => ReactNode;
  /** Elapsed, and the whole or what remains. */
  readonly time: readonly [elapsed: string, right: string];
  readonly timeStyle: TextStyle;
  readonly onTimePress: () => void;
  readonly isRTL: boolean;
}

/** The colours of the two parts of the line; the filled part grows from the right in right-to-left languages. */
export function getTrackColours(value: ControlProps['value'], isRTL: boolean, prefix = '') {
  const filled = value(`${prefix}scrub_progress`) as string;
  const rest = value(`${prefix}scrub_total`) as string;
  return {
    minimumTrackTintColor: isRTL ? rest : filled,
    maximumTrackTintColor: isRTL ? filled : rest,
  };
}
