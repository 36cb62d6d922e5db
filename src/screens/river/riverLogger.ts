/*
 * Provides the river's logger, a subsystem of the components logger.
 */
import { componentsLogger } from '../../core/utils/logger';

export const riverLogger = componentsLogger.addSubsystem('river');
