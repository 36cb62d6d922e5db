/*
 * Creates the logger that the continue-watching code shares, with its category.
 */
import { pluginsLogger } from '../../core/utils/logger';

export const continueWatchingLogger = pluginsLogger.addSubsystem('plugins/lumeno-continue-watching');
continueWatchingLogger.category = 'general';
