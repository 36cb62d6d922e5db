/**
 * Maps the events and display states of the player to the texts used in reports. The events are
 * grouped by subject: advertisements, the player session, playback and quality. Except for the
 * display states, each value starts with `Player: `.
 */
export const AD_EVENT = {
  ad_break_start: 'Player: Ad Break Start',
  ad_break_completed: 'Player: Ad Break Completed',
  ad_start: 'Player: Ad Start',
  ad_skip: 'Player: Ad Skip',
  ad_complete: 'Player: Ad Complete',
  ad_error: 'Player: Ad Error',
  ad_request: 'Player: Ad Request',
  ad_clicked: 'Player: Ad Clicked',
} as const;

export const GENERAL_EVENT = {
  player_presented: 'Player: Presented',
  player_closed: 'Player: Closed',
  session_end: 'Player: Session End',
  session_start: 'Player: Session Start',
} as const;

export const PLAYBACK_EVENT = {
  play: 'Player: Play',
  pause: 'Player: Pause',
  complete: 'Player: Complete',
  error: 'Player: Error',
  buffer_start: 'Player: Buffer Start',
  buffer_complete: 'Player: Buffer Complete',
  seek_start: 'Player: Seek Start',
  seek_complete: 'Player: Seek Complete',
  stop: 'Player: Stop',
  next: 'Player: Next',
  previous: 'Player: Previous',
} as const;

export const QOS_EVENT = { bitrate_changed: 'Player: Bitrate Changed' } as const;

/**
 * Docked and inline players both give `partial`, so the value alone doesn't tell which of the two
 * was shown.
 */
export const PLAYER_DISPLAY_STATES = {
  docked: 'partial',
  fullScreen: 'full_screen',
  inline: 'partial',
  isModal: 'pip',
} as const;
