import { isWeb } from '../../../../core/utils/platform';
import { playerManager } from '../../../core/playerManager';

export type TransportCommand = 'play' | 'pause' | 'togglePlayPause' | 'rewind' | 'forward';

/** In milliseconds. A second press on play or pause within this time counts as accidental and is ignored. */
const DOUBLE_PRESS = 500;

/** The command of the play and pause button. */
export const getToggleCommand = (isPlaying: boolean): TransportCommand =>
  isWeb() ? 'togglePlayPause' : isPlaying ? 'pause' : 'play';

let lastToggled = Number.NEGATIVE_INFINITY;

export function runCommand(command: TransportCommand): void {
  if (command !== 'rewind' && command !== 'forward') {
    const now = Date.now();
    if (Math.abs(now - lastToggled) < DOUBLE_PRESS) return;
    lastToggled = now;
  }
  playerManager[command]();
}
