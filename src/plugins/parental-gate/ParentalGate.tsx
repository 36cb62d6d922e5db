/*
 * Puts the background check in front of the lock screen.
 */
import { ParentLockScreen } from './ParentLockScreen';
import { RunInBackgroundWithUI } from './RunInBackgroundWithUI';

export const ParentalGate = RunInBackgroundWithUI(ParentLockScreen);
