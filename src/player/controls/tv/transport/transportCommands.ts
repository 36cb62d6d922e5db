import { playerManager } from '../../../core/playerManager';

export type TransportCommand = 'play' | 'pause' | 'togglePlayPause' | 'rewind' | 'forward';

/** In milliseconds. A second press on play or pause within this time counts as accidental and is ignored. */
const DOUBLE_PRESS = 500;

let lastToggled = Number.NEGATIVE_INFINITY;

export function runCommand(command: TransportCommand): void {
  if (command !== 'rewind' && command !== 'forward') {
    const now = Date.now();
    if (Math.abs(now - lastToggled) < DOUBLE_PRESS) return;
    lastToggled = now;
  }
  playerManager[command]();
}
