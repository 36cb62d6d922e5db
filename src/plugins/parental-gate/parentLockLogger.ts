/*
 * Provides the plugin's identifier and a logger for the background check.
 */
import { coreLogger } from '../../core/utils/logger';

export const PLUGIN_ID = 'parent-lock-lm';

const parentLockLogger = coreLogger.addSubsystem('lumeno-parent-lock');
export const checkLogger = parentLockLogger.addSubsystem('runInBackground');
