import { createSharedContext } from './createSharedContext';

/** The state of the player's controls: not shown yet, visible, or hidden while the video plays. */
export const DISPLAY_STATES = { DEFAULT: 'DEFAULT', HUD: 'HUD', PLAYER: 'PLAYER' } as const;
type DisplayState = keyof typeof DISPLAY_STATES;

interface DisplayStateValues {
  displayState: DisplayState;
  /** Restarts the time after which the controls are hidden. The controls themselves set this function. */
  resetHudTimer: () => void;
  /** Whether a television's controls are visible now. */
  isHudShown: boolean;
}

export const DisplayStateContext = createSharedContext<DisplayStateValues>(
  { displayState: 'DEFAULT', resetHudTimer: () => undefined, isHudShown: false },
  ({ property, value }) => property !== 'displayState' || Object.hasOwn(DISPLAY_STATES, String(value)),
);
