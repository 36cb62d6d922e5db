import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import type { ControlProps } from '../types';
import type { SliderProps } from './Slider';

/** The props of the docked, inline and full-screen slider. */
export interface SliderLayoutProps extends ControlProps {
  readonly renderSlider: (settings: Partial<SliderProps>) => ReactNode;
  /** The elapsed time, and the total or remaining time. */
  readonly time: readonly [elapsed: string, right: string];
  readonly timeStyle: TextStyle;
  readonly onTimePress: () => void;
  readonly isRTL: boolean;
}

/** The colours of the slider's two parts. In right-to-left languages, the filled part is on the right. */
export function getTrackColours(value: ControlProps['value'], isRTL: boolean, prefix = '') {
  const filled = value(`${prefix}scrub_progress`) as string;
  const rest = value(`${prefix}scrub_total`) as string;
  return {
    minimumTrackTintColor: isRTL ? rest : filled,
    maximumTrackTintColor: isRTL ? filled : rest,
  };
}
