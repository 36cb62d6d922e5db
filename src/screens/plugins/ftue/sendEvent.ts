import { postAnalyticEvent } from '../../../core/analytics/sender';
import { log_verbose } from './ftueLogger';

interface FtueEvent {
  readonly action: 'Back' | 'Next' | 'Close' | 'Sign Up';
  /** The name of the step that the button was pressed on. */
  readonly label: string | undefined;
  /** The position of the step that is open after the button was pressed, counted from 0. */
  readonly value: string;
}

export function sendEvent(event: FtueEvent): void {
  const eventName = `First-Time-User-Experience: ${event.action}`;
  log_verbose(`sendEvent: eventName - ${eventName}`, event);
  postAnalyticEvent(eventName, { ...event });
}
