/*
 * Puts the host's AirPlay view in a touchable wrapper, tinted white whether or not it is active,
 * and draws nothing on other platforms.
 */
import { TouchableOpacity } from 'react-native';
import { getPlatform } from '../../../../core/utils/platform';
import { AirPlayView } from '../../../../host/views/AirPlayView';
import { type ButtonSize, buttonSizes, buttonStyle } from './sizes';

const WHITE = '#FFFFFFFF';

export const shouldRenderAirPlayBtn = (): boolean => AirPlayView !== undefined && getPlatform() === 'ios';

/** The AirPlay button of iOS, which handles its touches itself. */
export function AirPlayButton({ size }: { size: ButtonSize }) {
  // TypeScript cannot narrow `AirPlayView` through the helper call, so it is tested here as well.
  if (!AirPlayView || !shouldRenderAirPlayBtn()) return null;
  return (
    <TouchableOpacity style={buttonStyle}>
      <AirPlayView style={buttonSizes[size]} tintColor={WHITE} activeTintColor={WHITE} />
    </TouchableOpacity>
  );
}
