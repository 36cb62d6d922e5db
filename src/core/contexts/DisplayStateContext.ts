import { createSharedContext } from './createSharedContext';

/** The player's controls: not yet shown, shown, or hidden behind the playing video. */
export const DISPLAY_STATES = { DEFAULT: 'DEFAULT', HUD: 'HUD', PLAYER: 'PLAYER' } as const;
type DisplayState = keyof typeof DISPLAY_STATES;

interface DisplayStateValues {
  displayState: DisplayState;
  /** Restarts the time after which the controls hide; the controls register it. */
  resetHudTimer: () => void;
  /** Whether a television's controls cover the film at this moment. */
  isHudShown: boolean;
}

export const DisplayStateContext = createSharedContext<DisplayStateValues>(
  { displayState: 'DEFAULT', resetHudTimer: () => undefined, isHudShown: false },
  ({ property, value }) => property !== 'displayState' || Object.hasOwn(DISPLAY_STATES, String(value)),
);
