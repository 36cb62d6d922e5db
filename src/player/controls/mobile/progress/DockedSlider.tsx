import { Unmirrored } from '../../../../core/layout/Unmirrored';
import { getTrackColours, type SliderLayoutProps } from './sliderLayout';

const HEIGHT = 3;

/** The docked player's progress: a thin line at the top of its bar. */
export const DockedSlider = ({ renderSlider, value, isRTL }: SliderLayoutProps) => (
  <Unmirrored
    style={{
      height: HEIGHT,
      marginTop: -HEIGHT,
      backgroundColor: value('docked_player_background_color') as string,
    }}
  >
    {renderSlider({
      ...getTrackColours(value, isRTL, 'docked_'),
      disabled: true,
      thumbSize: 0,
      trackStyle: { height: HEIGHT, borderRadius: 0 },
    })}
  </Unmirrored>
);
